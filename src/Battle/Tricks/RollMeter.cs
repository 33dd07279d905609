namespace Orvel.InGame;

/// <summary>Measures how far a falling block has turned in one direction; to and fro doesn't add up.</summary>
public sealed class RollMeter
{
    private float _angle, _turned;

    /// <summary>Degrees, whichever way round.</summary>
    public float Most { get; private set; }

    public void Begin(float angle) => (_angle, _turned, Most) = (angle, 0, 0);

    /// <summary>Between two frames a block counts as turned the short way.</summary>
    public void Follow(float angle)
    {
        _turned += MathF.IEEERemainder(angle - _angle, 360);
        _angle = angle;
        Most = MathF.Max(Most, MathF.Abs(_turned));
    }
}
