namespace Orvel.InGame;

/// <summary>How the cells of a dropped block lie to those around them.</summary>
public struct FitCount
{
    /// <summary>Pairs of cells that touch, and those that nestle against each other.</summary>
    public int Balances, Fits;

    /// <summary>A bit for each cell of the block that touches one.</summary>
    public int TouchingCells;

    /// <summary>Hardly anything holds it.</summary>
    public readonly bool IsBalance => int.PopCount(TouchingCells) == 1 || Balances == 1;

    public readonly bool IsFit => Fits >= 4;
}
