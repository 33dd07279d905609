namespace Orvel.Game.Tests.Battle;

/// <param name="Hp">The share of the party's that is left; nothing after a defeat.</param>
/// <param name="Tricks">Their points.</param>
/// <param name="Minutes">With the time that a calm player thinks.</param>
internal readonly record struct BattleOutcome(double Hp, int Blocks, int Tricks, double Minutes)
{
    public bool IsWon => Hp > 0;
}
