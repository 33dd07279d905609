using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;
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

    /// <summary>How far a wind carries a falling block.</summary>
    private const float WindDrift = 0.22f;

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

    /// <summary>Who looks where a block can stand, and stacks upright, needs fewer blocks and loses less than who drops them anywhere.</summary>
    [Theory]
    [InlineData(FirstQuest + 20)]
    [InlineData(FirstQuest + 30)]
    [InlineData(FirstQuest + 40)]
    [InlineData(BossQuest)]
    public void CarePays(int quest)
    {
        var careless = Enumerable.Range(1, 2 * Battles).Select(seed => Play(quest, seed, carelessness: 0.5f)).ToArray();
        var careful = Enumerable.Range(1, 2 * Battles).Select(seed => Play(quest, seed, PlaceWithCare)).ToArray();
        output.WriteLine($"{quest}: {Describe(careless)} when careless, {Describe(careful)} when careful");
        Assert.True(careful.Average(static x => x.Blocks) <= 0.88 * careless.Average(static x => x.Blocks));
        Assert.True(careful.Average(static x => x.Hp) >= careless.Average(static x => x.Hp));

        static string Describe((bool IsWon, double Seconds, int Blocks, double Hp)[] battles) =>
            $"{battles.Count(static x => x.IsWon)} won, {battles.Average(static x => x.Blocks):0.0} blocks, {battles.Average(static x => x.Hp):P0} HP";
    }

    private (bool IsWon, double Seconds, int Blocks, double Hp) Play(int quest, int seed, float carelessness)
    {
        var chance = new Random(seed);
        return Play(quest, seed, () => Drop((2 * chance.NextSingle() - 1) * carelessness, carelessness == 0 ? 0 : 2 * chance.Next(6)));
    }

    private (bool IsWon, double Seconds, int Blocks, double Hp) Play(int quest, int seed, Action drop)
    {
        Renew();
        Begin(quest, seed);
        var (begun, blocks) = (Clock.Time, 0);
        for (; !Battle.isSettled; blocks++)
        {
            UseSkills();
            if (!Battle.isSettled)
                drop();
        }
        var party = Battle.PartyMembersManagerObj;
        return (party.GetNowHP() > 0, Clock.Time - begun + blocks * Thought, blocks, (double)party.GetNowHP() / party.GetMaxHP());
    }

    /// <summary>As high as the block goes while its weight is over its foot, and the foot on the top; a little towards the wind.</summary>
    private void PlaceWithCare()
    {
        var held = Blocks.GeneOrvelObject!;
        var top = Blocks.GetOrvelMaxPos(isBackGroundIncluded: false, isDisturbBlockIncluded: true)?.X ?? 0;
        var (taps, foot, _) = Enumerable.Range(0, 12).Select(taps => StandOf(held, taps)).MaxBy(static x => x.Merit);
        Drop(top - foot - (WindDrift * MathF.Sign(Battle.fieldStatusManagerObj.GetCrossWind_ForcePower().X)), taps);
    }

    private static (int Taps, float Foot, float Merit) StandOf(OrvelObject block, int taps)
    {
        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(block.Object.WorldAngle - 30 * taps));
        var cells = Array.ConvertAll(block.hexCenterList, x => Vector2.Transform(x, turn));
        var low = cells.Min(static x => x.Y);
        var foot = cells.Where(x => x.Y < low + 0.1f).Average(static x => x.X);
        return (taps, foot, cells.Max(static x => x.Y) - low - 3 * MathF.Abs(cells.Average(static x => x.X) - foot));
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
