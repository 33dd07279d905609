/*
 * Plays cooperative quests with one simulated player and three computer players, and reports how
 * long they take. Run pairs each quest of the fever table with three manners, and Measure plays
 * every pair several times and sums up the Outcomes. Play sets up the battle, then alternates
 * between thinking time, a call for fever and a move by BattlePlayer. As the others act while the
 * player thinks, the waiting happens on the battle's clock and is not added afterwards.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Server.Content;
using Orvel.Server.Rules;

namespace Orvel.Benchmarks;

/// <summary>How long a battle together takes whoever finds only computer players, and what comes of it. A small number behind the name chooses how many.</summary>
internal sealed class CoopBenchmark : IBenchmark
{
    /// <summary>Seconds that somebody holds a block; after twelve it drops by itself.</summary>
    private const int LeastThought = 4, MostThought = 10;

    /// <summary>
    /// Both in minutes: the limit for the median, and the time after which a battle is broken off.
    /// </summary>
    private const int Longest = 7, GivesUp = 20;

    public string Name => "coop";

    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters();
        // The first positive number is the count; without one it is 5.
        var battles = Environment.GetCommandLineArgs().Select(static x => int.TryParse(x, out var number) ? number : 0).FirstOrDefault(static x => x > 0, 5);
        return
            from quest in MasterDataStore.Instance.Table<_SD_CoopBattleFeverMaster>().Where(static _ => true)
            from manner in new[] { PlayerManner.Careless, PlayerManner.Normal, PlayerManner.Good }
            select Measure(MasterDataStore.Instance.GetQuestData(quest.quest_master_id)!, manner, battles);
    }

    private static Measurement Measure(_SD_QuestMaster quest, PlayerManner manner, int battles)
    {
        // Sorted by duration, so the first is the shortest, the last the longest and the one at
        // battles / 2 the median: of 5 battles the third.
        var outcomes = Enumerable.Range(1, battles).Select(seed => Play(quest, manner, seed)).OrderBy(static x => x.Minutes).ToArray();
        var what = $"{quest.ID} {manner.Care}/{manner.Daring}: {outcomes.Count(static x => x.IsWon)} of {battles} won, {outcomes[0].Minutes:0.0}-{outcomes[^1].Minutes:0.0} min, "
            + $"{outcomes.Average(static x => x.Fevers):0.0} fevers, {outcomes.Average(static x => x.Share):P0} of the damage, {outcomes.Average(static x => x.Hp):P0} HP, {outcomes.Count(static x => x.Hp <= 0)} fell, {outcomes.Average(static x => x.Standing):0.0} others up, "
            + $"{outcomes.Average(static x => x.Blocks):0} blocks, {outcomes.Average(static x => x.Height):0} m; others {outcomes.Average(static x => x.OtherHeight):0} m, "
            + $"missions {string.Join(' ', quest.quest_mission_id.Select(x => 100 * outcomes.Count(y => y.Missions.Contains(x)) / battles))} %";
        return new Measurement(what, outcomes[battles / 2].Minutes, "min", Longest);
    }

    private static Outcome Play(_SD_QuestMaster quest, PlayerManner manner, int seed)
    {
        BattleHere.Prepare();
        // The seed also drives the player and the thinking times below, so a battle can be
        // repeated.
        BattleHere.SetChance(seed);
        var party = EarnedParty.Before(quest);
        // The seed chooses three neighbours from the list: seed 1 takes the second to the fourth,
        // seed 9 the first three again. They are made to match the player's own party and the
        // quest's level.
        var helpers = ServerContent.BuiltIn.ComputerPlayers.Skip(seed % 9).Take(3).Select(x => ComputerParty.MakeLike(party, MasterDataStore.Instance, x, quest.recommended_level));
        var battle = BattleHere.OpenCoop(quest.ID, [party, .. helpers]);
        battle.WaitForTurn();
        var (begun, player, chance) = (Clock.Time, new BattlePlayer(battle, manner, seed), new Random(seed));
        // A battle that isn't settled after 20 minutes, or 1200 s on the clock, stops here and is
        // still counted with the figures it has reached.
        while (!battle.isSettled && Clock.Time - begun < GivesUp * 60)
        {
            // The upper bound is exclusive, so a thought takes 4 to 9 whole seconds.
            Wait(battle, chance.Next(LeastThought, MostThought));
            battle.FeverConditionManager.Call();
            // The turn may not have come back yet after the wait; then the player thinks once more
            // instead of dropping.
            if (battle.IsPlayersTurn())
                player.Act();
        }
        var (all, own) = (battle.PlayerDataList, battle.MyPlayerData);
        // Victory is judged by the target's HP, not by whether the battle has ended. The damage is
        // summed as long, so four great totals can't overflow, and the divisor is at least 1 in
        // case nobody has done any. HP below zero count as none.
        return new Outcome(battle.CoopTargetEnemy.isHP0(), (Clock.Time - begun) / 60, battle.FeverConditionManager.FeverCount,
            (double)own.totalDamage / Math.Max(1, all.Sum(static x => (long)x.totalDamage)), Math.Max(0, (double)own.currentHp / own.maxHp), all.Count(x => x != own && x.currentHp > 0),
            own.blockCount, own.heightMeter, all.Where(x => x != own).Average(static x => x.heightMeter), battle.CheckQuestMissionClearIDs());
    }

    private static void Wait(CoopOrvelBattleMain battle, double seconds)
    {
        // Stops early once the battle is settled, so no idle seconds are added to its length.
        for (var end = Clock.Time + seconds; Clock.Time < end && !battle.isSettled;)
            HeadlessLoop.Advance();
    }

    private readonly record struct Outcome(
        bool IsWon, double Minutes, int Fevers, double Share, double Hp, int Standing, int Blocks, int Height, double OtherHeight, IReadOnlyList<int> Missions);
}
