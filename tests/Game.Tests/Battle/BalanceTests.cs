using Orvel.Engine;
using Xunit.Abstractions;

namespace Orvel.Game.Tests.Battle;

/// <summary>
/// How hard the quests are for players who use their skills when they are ready, and are as strong as the quest recommends.
/// Long tests play many more battles and tell what they have found: tune the tables of enemies, stages and quests with them.
/// </summary>
public sealed class BalanceTests(ITestOutputHelper output) : BattleTest
{
    /// <summary>Seconds that a calm player thinks about a block.</summary>
    private const int Thought = 12;

    private static readonly int Battles = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 60 : 5;

    /// <summary>A block that is dropped carelessly lands anywhere within half a meter.</summary>
    [Theory]
    [InlineData(FirstQuest, 0, 120, 240)]
    [InlineData(FirstQuest + 10, 0.5f, 120, 300)]
    [InlineData(FirstQuest + 20, 0.5f, 120, 300)]
    [InlineData(FirstQuest + 30, 0.5f, 150, 400)]
    [InlineData(FirstQuest + 40, 0.5f, 150, 400)]
    [InlineData(BossQuest, 0.5f, 180, 400)]
    public void TheFirstChapterIsWonInAFewMinutes(int quest, float carelessness, int atLeast, int atMost)
    {
        var battles = Enumerable.Range(1, Battles).Select(seed => Play(quest, seed, carelessness)).OrderBy(static x => x.Seconds).ToArray();
        var wins = battles.Count(static x => x.IsWon);
        var middle = battles[Battles / 2];
        output.WriteLine($"{wins} of {Battles} won; {battles[0].Seconds:0} to {battles[^1].Seconds:0} seconds, {middle.Seconds:0} in the middle with {middle.Blocks} blocks");
        Assert.True(wins >= Battles * 0.8);
        Assert.InRange(middle.Seconds, atLeast, atMost);
    }

    private (bool IsWon, double Seconds, int Blocks) Play(int quest, int seed, float carelessness)
    {
        Renew();
        Begin(quest, seed);
        var (chance, begun, blocks) = (new Random(seed), Clock.Time, 0);
        for (; !Battle.isSettled; blocks++)
        {
            UseSkills();
            if (!Battle.isSettled)
                Drop((2 * chance.NextSingle() - 1) * carelessness, carelessness == 0 ? 0 : 2 * chance.Next(6));
        }
        return (Battle.PartyMembersManagerObj.GetNowHP() > 0, Clock.Time - begun + blocks * Thought, blocks);
    }

    private void UseSkills()
    {
        foreach (var member in Battle.PartyMembersManagerObj.partyCharas.Where(static x => x.isUseActiveSkill()).ToArray())
        {
            if (!IsPlayersTurn)
                return;
            Battle.OnActiveSkillUse(member.manageNum);
            WaitFor(() => IsPlayersTurn || Battle.isSettled);
        }
    }
}
