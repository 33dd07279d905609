/*
 * Lets the computer play matches against itself without a window and sums up their length, their
 * winner and where the damage came from. Run reads the numbers from the command line and pairs
 * each level with an equal opponent and with one 20 levels below. Measure plays a pairing with
 * several seeds, and Play steps one match to its end and gathers the logs of both sides.
 */
using Orvel.Engine;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;

namespace Orvel.Benchmarks;

/// <summary>
/// How long two computers play each other, what decides it, and how much growth counts: 20 levels stand for all of it, for everybody
/// comes at the same level. Numbers behind the name choose how many matches of each kind there are, and at which levels.
/// </summary>
internal sealed class RankMatchBenchmark : IBenchmark
{
    /// <summary>
    /// Levels of advantage, the limit for the average length in minutes, and the minutes after
    /// which a match is broken off.
    /// </summary>
    private const int Lead = 20, Longest = 5, GivesUp = 20;

    public string Name => "rank";

    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters();
        // Words and numbers below 1 are dropped. "rank 10 60" plays 10 matches of each kind at
        // level 60; "rank 10" keeps levels 80 and 100; without numbers there are 6 matches.
        int[] numbers = [.. Environment.GetCommandLineArgs().Select(static x => int.TryParse(x, out var number) ? number : 0).Where(static x => x > 0)];
        var matches = numbers.FirstOrDefault(6);
        // The query is lazy, so a pairing is played only when its measurement is asked for.
        return
            from level in numbers.Length > 1 ? numbers[1..] : [80, 100]
            from lead in new[] { 0, Lead }
            select Measure(level, lead, matches);
    }

    private static Measurement Measure(int level, int lead, int matches)
    {
        // Each pairing gets the same seeds from 1 up. Sorting by length puts the shortest match
        // first and the longest last for the text below.
        var outcomes = Enumerable.Range(1, matches).Select(seed => Play(level + lead, level, seed)).OrderBy(static x => x.Minutes).ToArray();
        var what = $"level {level + lead} against {level}: {outcomes.Count(static x => x.IsWon)} of {matches} won, {outcomes[0].Minutes:0.0}-{outcomes[^1].Minutes:0.0} min, "
            + $"{outcomes.Average(static x => x.Strikes):P0} of the HP by strikes, {outcomes.Average(static x => x.Falls):P0} by falls, {outcomes.Average(static x => x.Blocks):0} blocks, {outcomes.Average(static x => x.Height):0} m";
        return new Measurement(what, outcomes.Average(static x => x.Minutes), "min", Longest);
    }

    /// <summary>The computer sits on both sides.</summary>
    private static Outcome Play(int level, int otherLevel, int seed)
    {
        BattleHere.Prepare();
        BattleHere.SetChance(seed);
        var battle = BattleHere.OpenMatch(level, otherLevel: otherLevel);
        // Plays the near side; the opponent's computer comes with the match.
        var player = battle.Object.Add<MatchPlayAIManager>();
        player.Init(battle);
        while (!battle.isSettled && battle.PlaySeconds < GivesUp * 60)
        {
            HeadlessLoop.Advance();
            if (battle.IsPlayersTurn())
                player.ProceedAI();
        }
        OrvelBattleMain[] sides = [battle, battle.opponentOrvelBattleMain!];
        var logs = Array.ConvertAll(sides, static x => x.uimanager.TakeLog());
        // The HP of both sides together, as the damage is summed over both: with 1000 each, 1400
        // by strikes is 0.7, shown as 70 %.
        float hp = sides.Sum(static x => x.PartyMembersManagerObj.GetMaxHP());
        return new Outcome(
            battle.PartyMembersManagerObj.GetNowHP() > 0, battle.PlaySeconds / 60, logs.Sum(static x => x.total_attack_damage + x.total_skill_damage) / hp,
            logs.Sum(static x => x.block_damage) / hp, logs.Average(static x => x.max_block), logs.Average(static x => x.max_height));
    }

    /// <summary>
    /// Strikes and falls are shares of the HP of both sides; blocks and height are the mean of the
    /// two towers.
    /// </summary>
    private readonly record struct Outcome(bool IsWon, double Minutes, double Strikes, double Falls, double Blocks, double Height);
}
