namespace Orvel.Game.Tests.Battle;

/// <param name="Hp">The share of the party's that is left; nothing after a defeat.</param>
/// <param name="Tricks">Their points.</param>
/// <param name="Minutes">With the time that a calm player thinks.</param>
/// <param name="Lull">The most seconds without a strike of the party.</param>
/// <param name="Blow">The greatest share of the party's HP that went with one block.</param>
/// <param name="Waves">The blocks that each wave took.</param>
/// <param name="Deeds">The skills that enemies came to use.</param>
/// <param name="Missions">Those of the quest that were met.</param>
internal readonly record struct BattleOutcome(
    double Hp, int Blocks, int Tricks, double Minutes, double Lull, double Blow, int[] Waves, IReadOnlySet<int> Deeds, IReadOnlyList<int> Missions)
{
    public bool IsWon => Hp > 0;
}
