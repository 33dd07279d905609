using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The party has fallen: a moment of darkness before the question.</summary>
public sealed class LoseEffectManager : Component
{
    private readonly ClipPlayer _clips = null!;

    public bool isEffectPlaying => Object.IsOn && _clips.IsPlaying;

    public void StartEffect()
    {
        Object.IsOn = true;
        _clips.Play("UI_Ingame_Lose");
    }

    public void CloseEffect() => Object.IsOn = false;
}
