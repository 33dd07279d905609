using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets the clips of a story be heard.</summary>
public sealed class AdvPlaySoundForAnimationEvent : Component
{
    public void PlaySe(string name) => CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.SeGroup, name);

    public void PlayBgm(string name) => CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.BgmGroup, name);

    public void PlayVoice(string text) => StoryVoice.Play(text);

    public void StopSe() => CueSoundManagerSystem.Instance.Stop(CueSoundManagerSystem.SeGroup);

    public void StopBgm() => CueSoundManagerSystem.Instance.StopBgm(0);
}
