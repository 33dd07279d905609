using Xunit.Abstractions;

namespace Orvel.Game.Tests.Battle;

/// <summary>
/// How hard the first chapter is with what has been earned by then. The benchmark "balance" tells the same of all quests: tune the
/// tables of enemies, stages and quests with it.
/// </summary>
public sealed class BalanceTests(ITestOutputHelper output) : BattleTest
{
    /// <summary>Over so few battles luck alone moves a share by this much.</summary>
    private const double Chance = 0.1;

    private static readonly int Battles = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 60 : 5;

    /// <param name="fewerBlocks">The share of blocks that good play saves; careless play may win all the same.</param>
    [Theory]
    [InlineData(FirstQuest, 5, 0)]
    [InlineData(FirstQuest + 10, 5, 0)]
    [InlineData(FirstQuest + 20, 5, 0.25)]
    [InlineData(FirstQuest + 30, 5, 0.3)]
    [InlineData(FirstQuest + 40, 5, 0.3)]
    [InlineData(BossQuest, 7, 0.3)]
    public void TheFirstChapterIsWonInAFewMinutes_AndCarePays(int quest, double longest, double fewerBlocks)
    {
        var (careless, normal, good) = (Play(quest, PlayerManner.Careless), Play(quest, PlayerManner.Normal), Play(quest, PlayerManner.Good));
        Check("battles won carelessly", careless.Count(static x => x.IsWon) / (double)Battles, 0.5, 1);
        Check("battles won normally", normal.Count(static x => x.IsWon) / (double)Battles, 0.8, 1);
        Check("minutes", normal.Average(static x => x.Minutes), 2, longest);
        Check("share of blocks that good play saves", 1 - good.Average(static x => x.Blocks) / careless.Average(static x => x.Blocks), fewerBlocks - Chance, 1);
        Check("share of HP that good play saves", good.Average(static x => x.Hp) - careless.Average(static x => x.Hp), -Chance, 1);

        static void Check(string what, double figure, double least, double most) =>
            Assert.True(figure >= least && figure <= most, $"{what}: {figure:0.00}, which should be {least:0.00} to {most:0.00}");
    }

    private BattleOutcome[] Play(int quest, PlayerManner manner)
    {
        var outcomes = Enumerable.Range(1, Battles).Select(seed =>
        {
            Renew();
            return BattlePlayer.Play(MasterDataStore.Instance.GetQuestData(quest)!, manner, seed);
        }).ToArray();
        CheckErrors();
        output.WriteLine($"{quest}: {outcomes.Count(static x => x.IsWon)} of {Battles} won, {outcomes.Average(static x => x.Blocks):0.0} blocks, "
            + $"{outcomes.Average(static x => x.Hp):P0} HP, {outcomes.Average(static x => x.Minutes):0.0} min");
        return outcomes;
    }
}
