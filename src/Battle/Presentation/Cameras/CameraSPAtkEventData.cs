using System.Numerics;

namespace Orvel.InGame;

/// <summary>A jolt of the effect camera: up to three changes at once, each with its own time.</summary>
[Serializable]
public sealed class CameraSPAtkEventData
{
    /// <summary>How far aside, in which direction.</summary>
    public Change ChangePos = new();
    public Vector2 Direction;

    /// <summary>The tremble on top of it, across and upwards, at first and at last; frequencies in cycles a second.</summary>
    public Vector2 ShakeWidth, ShakeWidthEnd, ShakeFrequency, ShakeFrequencyEnd;

    /// <summary>The zoom at its end.</summary>
    public Change ChangeScale = new();

    /// <summary>Degrees more.</summary>
    public Change ChangeRotate = new();

    public enum MOVE_TYPE
    {
        NONE, LINEAR, SINE, ACCEL,

        /// <summary>Begins with all of it and goes back.</summary>
        COS,
    }

    internal Vector2 ShakeAt(float time)
    {
        var share = MathF.Min(1, time / ChangePos.Duration);
        var turn = time * MathF.Tau * Vector2.Lerp(ShakeFrequency, ShakeFrequencyEnd, share);
        return Vector2.Lerp(ShakeWidth, ShakeWidthEnd, share) * new Vector2(MathF.Sin(turn.X), MathF.Sin(turn.Y));
    }

    [Serializable]
    public sealed class Change
    {
        public MOVE_TYPE Type;
        public float Duration = 1;
        public float Amount;

        internal float ShareAt(float time)
        {
            var share = MathF.Min(1, time / Duration);
            return Type switch
            {
                MOVE_TYPE.SINE => MathF.Sin(share * MathF.PI / 2),
                MOVE_TYPE.COS => MathF.Cos(share * MathF.PI / 2),
                _ => share,
            };
        }
    }
}
