/*
 * Measures solo quests in several processes at once. Without the helper argument, Run passes the
 * chosen quests to Share, which starts further copies of this program and sends each one quest
 * number at a time. With it, Run reads quest numbers from standard input until that closes and
 * answers each with one line of JSON made by Measure. Measure plays the quest in three manners and
 * with a blind script, and packs the figures into one long description. Both sides depend on
 * exactly one answer line for each question line.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Benchmarks;

/// <summary>
/// How hard the quests are at the first try, for three ways to play, and how far a blind script gets. Numbers behind the name
/// choose areas or quests, and a small one how many battles each is played: "balance 104 13000230 20".
/// </summary>
internal sealed class BalanceBenchmark : IBenchmark
{
    private const int MostBattles = 100, LongestBattle = 5, LongestBoss = 7;

    /// <summary>The argument of a program that plays for another one.</summary>
    private const string Helper = "helper";

    public string Name => "balance";

    /// <summary>
    /// This method is no iterator, so the masters are loaded and the arguments read at the call
    /// itself. Only the work in Share waits until somebody enumerates it.
    /// </summary>
    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters();
        var arguments = Environment.GetCommandLineArgs();
        // Numbers below 100 are a count of battles, of which the first wins, and greater ones are
        // places. A helper gets its count the same way, from the last argument that Share gives
        // it.
        var chosen = arguments.Select(static x => int.TryParse(x, out var number) ? number : 0).Where(static x => x > 0).ToArray();
        var battles = chosen.FirstOrDefault(static x => x < MostBattles, 10);
        if (!arguments.Contains(Helper))
            return Share([.. Quests(chosen.Where(static x => x >= MostBattles).ToArray())], battles);
        Log.Level = LogLevel.None;
        // Ends when the parent closes the input and ReadLine answers null. Anything else written
        // to standard output here would be taken by the parent for an answer.
        while (Console.ReadLine() is { } quest)
            Console.WriteLine(JsonSerializer.Serialize(Measure(MasterDataStore.Instance.GetQuestData(int.Parse(quest))!, battles)));
        // A helper has already answered through its output, so it has nothing left to report.
        return [];
    }

    /// <summary>
    /// Without places all solo quests are taken; otherwise a number may match either a quest or its
    /// area.
    /// </summary>
    private static IEnumerable<int> Quests(int[] places) => MasterDataStore.Instance.Table<_SD_QuestMaster>()
        .Where(x => x.multiplay_type == questmaster_play_type_DEF.SORO_ONLY && (places.Length == 0 || places.Contains(x.ID) || places.Contains(x.quest_area_id)))
        .Select(static x => x.ID);

    /// <summary>There is one engine in a process, so each processor gets a program of its own, and a new quest whenever it has played one.</summary>
    private static IEnumerable<Measurement> Share(int[] quests, int battles)
    {
        // Helpers that wait for a question. One is taken out while it plays, so no two threads
        // ever talk to the same process.
        var idle = new ConcurrentBag<Process>();
        // Without buffering, a thread fetches its next quest only when it is done with the last,
        // so a few long quests don't hold up a whole batch. Results still come in the order of the
        // quests: one that is ready early waits for those before it.
        foreach (var measurement in Partitioner.Create(quests, EnumerablePartitionerOptions.NoBuffering).AsParallel().AsOrdered()
            .WithDegreeOfParallelism(Environment.ProcessorCount).WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(Ask))
            yield return measurement;
        // Closing its input is what ends the loop of a helper, so this must come after the last
        // answer.
        foreach (var helper in idle)
            helper.StandardInput.Close();

        Measurement Ask(int quest)
        {
            // Starts a process only if none is idle. As at most one question for each processor is
            // open at a time, there are never more helpers than processors.
            if (!idle.TryTake(out var helper))
                helper = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["balance", Helper, $"{battles}"])
                {
                    RedirectStandardInput = true, RedirectStandardOutput = true,
                })!;
            helper.StandardInput.WriteLine(quest);
            // No line means that the helper closed its output before it answered, for example
            // because it failed during the quest.
            var answer = helper.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"Quest {quest} could not be played to its end.");
            // Only after its answer has been read may a helper be offered again, or the next
            // question would get this answer.
            idle.Add(helper);
            return JsonSerializer.Deserialize<Measurement>(answer);
        }
    }

    private static Measurement Measure(_SD_QuestMaster quest, int battles)
    {
        var (careless, normal, good) = (Play(PlayerManner.Careless), Play(PlayerManner.Normal), Play(PlayerManner.Good));
        // Figures in threes stand for careless, normal and good, in this order. Waves, rare deeds
        // and missions come from the normal battles only, and a mission counts there only in a won
        // one. Unmet are the missions that no good battle fulfilled, won or not. Shares of wins
        // are whole divisions: 2 of 3 gives 66.
        var what = $"{quest.ID} {Strength(quest)}, won {Each(static x => 100 * x.Count(static y => y.IsWon) / x.Length)} %, "
            + $"blocks {Each(static x => x.Average(static y => y.Blocks))}, tricks {Each(static x => x.Average(static y => y.Tricks))}, "
            + $"HP {Each(static x => 100 * x.Average(static y => y.Hp))} %, worst blow {Each(static x => 100 * x.Average(static y => y.Blow))} %, "
            + $"waves {string.Join(' ', normal[0].Waves.Select((_, wave) => $"{normal.Average(x => x.Waves[wave]):0.0}"))}, "
            + $"blind {Blind()}, lull {Each(static x => x.Average(static y => y.Lull))} s, rare {Rare(quest, normal)}, "
            + $"missions {string.Join(' ', quest.quest_mission_id.Select(x => $"{100 * normal.Count(y => y.IsWon && y.Missions.Contains(x)) / normal.Length,3}"))} %, "
            + $"unmet {string.Join(' ', quest.quest_mission_id.Except(good.SelectMany(static x => x.Missions)))}";
        return new Measurement(what, normal.Average(static x => x.Minutes), "min", quest.total_damage_display_flag > 0 ? LongestBoss : LongestBattle);

        // Each battle has its own seed from 1 upwards and a freshly prepared scene; the manners
        // share the seeds.
        BattleOutcome[] Play(PlayerManner manner) => [.. Enumerable.Range(1, battles).Select(seed =>
        {
            BattleHere.Prepare();
            return BattlePlayer.Play(quest, manner, seed);
        })];

        // The script goes on after defeats where the quest allows it, so its share of wins says
        // little without the average number of continues beside it.
        string Blind()
        {
            var outcomes = Enumerable.Range(1, battles).Select(seed =>
            {
                BattleHere.Prepare();
                return BlindScript.Play(quest, seed);
            }).ToArray();
            return $"{100 * outcomes.Count(static x => x.IsWon) / battles,3} % after {outcomes.Average(static x => x.Continues),3:0.0} defeats";
        }

        string Each(Func<BattleOutcome[], double> figure) => string.Join(' ', new[] { careless, normal, good }.Select(x => $"{figure(x),3:0}"));
    }

    /// <summary>What enemies could do, but did in fewer than half of the battles.</summary>
    private static string Rare(_SD_QuestMaster quest, BattleOutcome[] outcomes) => string.Join(' ', Enemies(quest).SelectMany(Deeds).Distinct()
        .Where(x => 2 * outcomes.Count(y => y.Deeds.Contains(x)) < outcomes.Length).Select(static x => MasterDataStore.Instance.GetEnemySkillData(x)!.enemy_skill_name));

    /// <summary>
    /// An action group takes precedence over the enemy's own list. Entries of 0 or less name no
    /// skill and are dropped.
    /// </summary>
    private static IEnumerable<int> Deeds(_SD_EnemyMaster enemy) => (enemy.action_group > 0
        ? MasterDataStore.Instance.GetEnemyActionData(enemy.action_group).Select(static x => x.enemy_skill_id) : enemy.action_id).Where(static x => x > 0);

    /// <summary>
    /// Unknown groups and enemies are left out. Who appears in several waves is listed as often, so
    /// the HP that Strength sums up cover the whole quest.
    /// </summary>
    private static _SD_EnemyMaster[] Enemies(_SD_QuestMaster quest) => [.. MasterDataStore.Instance.GetEnemyWaveData(quest.ID)!.enemy_group_id
        .Select(MasterDataStore.Instance.GetEnemyGroupData).SelectMany(static x => x?.enemy_id ?? []).Select(MasterDataStore.Instance.GetEnemyData).OfType<_SD_EnemyMaster>()];

    /// <summary>Level, HP and attack of the party, HP of all enemies together and the attack of the strongest.</summary>
    private static string Strength(_SD_QuestMaster quest)
    {
        var tables = MasterDataStore.Instance;
        // Builds the party in the same way as for a battle; its level is that of the first
        // character alone.
        var formation = EarnedParty.Before(quest);
        var members = formation.characters.Select((_, place) => CharaDataUtil.Find(formation, place, null, "")!).ToArray();
        var enemies = Enemies(quest);
        return $"{quest.recommended_level,2} party {formation.characters[0]!.level,2} {members.Sum(static x => x.hp),5} {members.Sum(static x => x.attack_Power),5} "
            + $"enemies {enemies.Sum(static x => x.hp),6} {enemies.Max(static x => x.attack_power),5}";
    }
}
