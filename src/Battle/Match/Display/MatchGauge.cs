using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A bar of the other side: it grows softly, and what it loses stays white for a moment.</summary>
public sealed class MatchGauge : Component
{
    private const float Pace = 0.15f;

    private readonly Image _fill = null!, _lost = null!;

    /// <summary>From 0 to 1.</summary>
    public float Share { get; set; }

    protected override void OnFrame()
    {
        _lost.FillAmount += (Share - _lost.FillAmount) * Pace;
        _fill.FillAmount = MathF.Min(Share, _lost.FillAmount);
    }
}
