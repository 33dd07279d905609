/*
 * Plays every chosen solo quest several times in each of three manners and reports how often each
 * manner wins and how long the normal one takes. Run reads the choice from the command line and
 * hands each quest to Measure, which builds one party and lets Play run the battles. A
 * BattlePlayer makes the moves, while the inner Play counts the blocks and turns the result into
 * an Outcome. Quests are measured lazily, one at a time, as the caller asks for them.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Benchmarks;

/// <summary>
/// How hard the quests are at the first try, for three ways to play. Numbers behind the name choose areas or quests, and a small
/// one how many battles each is played: "balance 104 13000230 20".
/// </summary>
internal sealed class BalanceBenchmark : IBenchmark
{
    /// <summary>Seconds that a calm player thinks about a block.</summary>
    private const int Thought = 12;

    private const int MostBattles = 100, MostBlocks = 60, LongestBattle = 5, LongestBoss = 7;

    public string Name => "balance";

    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters();
        // Whatever is no positive number becomes 0 and drops out, the name "balance" included.
        // From "balance 104 13000230 20" remain 104, 13000230 and 20: 20 is below MostBattles and
        // becomes the count, the others become places.
        var chosen = Environment.GetCommandLineArgs().Select(static x => int.TryParse(x, out var number) ? number : 0).Where(static x => x > 0).ToArray();
        var battles = chosen.FirstOrDefault(static x => x < MostBattles, 3);
        var places = chosen.Where(static x => x >= MostBattles).ToArray();
        return MasterDataStore.Instance.Table<_SD_QuestMaster>()
            .Where(x => x.multiplay_type == questmaster_play_type_DEF.SORO_ONLY && (places.Length == 0 || places.Contains(x.ID) || places.Contains(x.quest_area_id)))
            .Select(x => Measure(x, battles));
    }

    private static Measurement Measure(_SD_QuestMaster quest, int battles)
    {
        var party = EarnedParty.Before(quest);
        var careless = Play(quest.ID, party, PlayerManner.Careless, battles);
        var normal = Play(quest.ID, party, PlayerManner.Normal, battles);
        var good = Play(quest.ID, party, PlayerManner.Good, battles);
        var what = $"{quest.ID} {quest.recommended_level,2} ({party.characters[0]!.level,2}): {Wins(careless)} {Wins(normal)} {Wins(good)} of {battles}, "
            + $"{normal.Average(static x => x.Blocks),4:0.0} blocks, {normal.Average(static x => x.Hp),4:P0} left";
        return new Measurement(what, normal.Average(static x => x.Minutes), "min", quest.total_damage_display_flag > 0 ? LongestBoss : LongestBattle);

        static int Wins(Outcome[] outcomes) => outcomes.Count(static x => x.Hp > 0);
    }

    /// <summary>
    /// The seeds run from 1 to the number of battles in each manner, so all three meet the same
    /// ones and a rerun starts alike.
    /// </summary>
    private static Outcome[] Play(int quest, Messages.Formation party, PlayerManner manner, int battles) =>
        [.. Enumerable.Range(1, battles).Select(seed => Play(HeadlessBattle.Begin(quest, party, seed), new BattlePlayer(manner, seed)))];

    private static Outcome Play(SoloPlayOrvelBattleMain battle, BattlePlayer player)
    {
        var (begun, blocks) = (Clock.Time, 0);
        // A battle still open after 60 blocks ends here and counts as lost, since its HP are set
        // to 0 below.
        for (; !battle.isSettled && blocks < MostBlocks; blocks++)
            player.Act(battle);
        var members = battle.PartyMembersManagerObj;
        var hp = battle.isSettled ? (double)members.GetNowHP() / members.GetMaxHP() : 0;
        // Thinking takes no time on the battle's clock, so it is added: 60 s of battle and 10
        // blocks make (60 + 120) / 60 = 3 minutes.
        return new Outcome(hp, blocks, (Clock.Time - begun + blocks * Thought) / 60);
    }

    /// <param name="Hp">What is left of the party's; nothing after a defeat.</param>
    private readonly record struct Outcome(double Hp, int Blocks, double Minutes);
}
