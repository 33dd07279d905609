namespace Orvel.InGame;

/// <summary>Which block comes, and why.</summary>
/// <param name="TableKind">Its kind in the battle's table; 0 where something else has chosen it.</param>
/// <param name="Kind">Its kind where something else has chosen it.</param>
public sealed record SpawnChoice(OrvelObject Original, int TableKind, int Type, int Kind)
{
    public void Mark(OrvelObject block, int turn) =>
        (block.spawnCount, block.spawnKindNum, block.spawnType, block.spawnTypeNum) = (turn, TableKind, Type, Kind);
}
