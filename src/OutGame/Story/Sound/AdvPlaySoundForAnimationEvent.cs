using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Lets the clips of a story be heard; their effects only as long as they are to be seen.</summary>
public sealed class AdvPlaySoundForAnimationEvent : Component
{
    private readonly List<SoundPlayback> _effects = [];

    public void PlaySe(string name)
    {
        _effects.RemoveAll(static x => !x.IsValid);
        if (AudioManager.InstanceOrNone?.Play(name) is { } effect)
            _effects.Add(effect);
    }

    public void PlayBgm(string name) => CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.BgmGroup, name);

    public void PlayVoice(string text) => StoryVoice.Play(text);

    public void StopSe() => CueSoundManagerSystem.Instance.Stop(CueSoundManagerSystem.SeGroup);

    public void StopBgm() => CueSoundManagerSystem.Instance.StopBgm(0);

    protected override void OnDisabled() => _effects.ForEach(static x => x.Stop());
}
