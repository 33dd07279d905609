using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A bank of fog that stays at the top of the structure, however high that grows.</summary>
public sealed class DisturbFogEffectController : DisturbEffectControllerBase
{
    private const float Climb = 2;

    private readonly FogAnime? _bank;

    /// <summary>The height that it hides.</summary>
    public float Top { get; set; }

    /// <param name="atOnce">It has been there before.</param>
    public void Appear(bool atOnce)
    {
        if (atOnce)
            _bank?.SetVisibleDirect(true);
        else if (_bank != null)
            Start(_bank.FogAppearWait());
    }

    public void PlaceAtTop() => Object.WorldPosition = Object.WorldPosition with { Y = Top };

    protected override void OnFrame()
    {
        var now = Object.WorldPosition;
        Object.WorldPosition = now with { Y = float.Lerp(now.Y, Top, Math.Min(1, Clock.FrameTime * Climb)) };
    }
}
