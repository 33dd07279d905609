namespace Orvel.Engine;

public enum FillDirection
{
    Right,
    Left,
    Up,
    Down,
    Clockwise,
    CounterClockwise,
}

/// <summary>The share of a sprite that is shown: from one side onwards, or round the middle from the top.</summary>
public readonly record struct Fill(float Amount, FillDirection Direction)
{
    public static readonly Fill Whole = new(1, FillDirection.Right);
}
