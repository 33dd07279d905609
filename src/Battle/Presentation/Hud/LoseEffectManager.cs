using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The party has fallen: a moment of darkness before the question.</summary>
public sealed class LoseEffectManager : Component
{
    /// <summary>Meanwhile the dark of what comes next has come, or the field would flash up between the two.</summary>
    private const float LeavingTime = 0.4f;

    private readonly ClipPlayer _clips = null!;

    public bool isEffectPlaying => Object.IsOn && _clips.IsPlaying;

    public void StartEffect()
    {
        Tween.StopAll(Object);
        Tween.Fade(Object, 1, 0);
        Object.IsOn = true;
        _clips.Play("UI_Ingame_Lose");
    }

    public void CloseEffect()
    {
        if (Object.IsOn)
            Tween.Fade(Object, 0, LeavingTime).Then(() => Object.IsOn = false);
    }
}
