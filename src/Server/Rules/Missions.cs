/*
 * Moves missions from open to reward waiting to reward received. Count, CountBest and Reach only
 * change the progress of running missions; Settle must run afterwards to compare it with the
 * target and clear them. Settle also refreshes the missions that look at what the player has, and
 * GetReward pays those that are cleared. All of them share the status rows in account.Missions,
 * which Status creates when first asked. Restart puts the missions of one type back to the
 * beginning.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Judge = Orvel.Masters.missionmaster_judge_type_DEF;
using MissionType = Orvel.Masters.missionmaster_mission_type_DEF;

namespace Orvel.Server.Rules;

/// <summary>
/// Counts what players do and clears their missions. Some missions count deeds, which the rules tell as they happen;
/// the others look at what the player has now.
/// </summary>
static class Missions
{
    /// <summary>
    /// Settle raises a mission from 0 to 1 and GetReward from 1 to 2; only Restart leads back to 0.
    /// </summary>
    private const int Open = 0;
    private const int RewardWaits = 1;
    private const int RewardReceived = 2;

    public static void Count(Account account, int judge, long amount = 1, Predicate<_SD_MissionMaster>? only = null) =>
        Progress(account, judge, progress => progress + amount, only);

    /// <summary>For missions that ask for the best single result.</summary>
    public static void CountBest(Account account, int judge, long result, Predicate<_SD_MissionMaster>? only = null) =>
        Progress(account, judge, progress => Math.Max(progress, result), only);

    /// <summary>Clears missions that are either achieved or not.</summary>
    public static void Reach(Account account, int judge, Predicate<_SD_MissionMaster> achieved)
    {
        // Sets the progress to the full target, whatever it was, so that the next Settle clears
        // the mission.
        foreach (var mission in Running(account).Where(mission => mission.judge_type == judge && achieved(mission)))
            Advance(account, mission, MasterTables.GetMissionTarget(mission));
    }

    /// <summary>
    /// One piece can move three kinds of mission: any equipment, this very id, and its category.
    /// Whatever is neither weapon nor armor counts as GET_EQUIPMENT_ACE.
    /// </summary>
    public static void CountEquipment(Account account, _SD_EquipmentMaster equipment)
    {
        Count(account, Judge.GET_EQUIPMENT);
        Reach(account, Judge.GET_EQUIPMENT_ID, mission => mission.judge_value == equipment.ID);
        Count(account, equipment.equipment_category switch
        {
            equipment_category_DEF.WEAPON => Judge.GET_EQUIPMENT_WEP,
            equipment_category_DEF.ARMOR => Judge.GET_EQUIPMENT_ARM,
            _ => Judge.GET_EQUIPMENT_ACE,
        });
    }

    /// <summary>Keeps the missions of an event to what belongs to it.</summary>
    public static Predicate<_SD_MissionMaster> OfEvent(int eventId) =>
        mission => mission.mission_type != MissionType.EVENT || mission.event_id == eventId;

    /// <summary>Brings every mission up to date. One cleared mission can clear another.</summary>
    public static void Settle(Account account)
    {
        // The boards are decoded only if a running mission asks for them, and then once for all
        // passes.
        var boards = new Lazy<OpenPieces>(() => new OpenPieces(account));
        bool moved;
        // Repeats until a pass changes nothing, since a mission that counts cleared ones may stand
        // before them in the table. Say A needs two cleared missions and B and C follow it: the
        // first pass clears B and C, the second clears A, the third finds nothing to do. It comes
        // to an end because cleared missions are no longer running.
        do
        {
            moved = false;
            foreach (var mission in Running(account))
                moved |= Settle(account, mission, boards);
        }
        while (moved);
    }

    /// <summary>Gives the rewards that wait; any other mission is passed over.</summary>
    public static GetMissionRewardResult GetReward(Account account, GetMissionRewardRequest request)
    {
        var received = new ValueList<long>();
        var items = new ValueList<Item>();
        foreach (var id in request.mission_id.Distinct())
        {
            // Uses Find and not Status, so that asking for an unknown id adds no row.
            if (account.Missions.Find((int)id) is not { progress_state: RewardWaits } status
                || account.Masters.Table<_SD_MissionMaster>().Find((int)id) is not { } mission
                || !IsRewardOpen(account, mission))
                continue;
            // Once marked, the mission fails the check above, and a repeated request pays nothing.
            account.Missions.Set(status with { progress_state = RewardReceived });
            received.Add(id);
            items.AddRange(account.Grant(mission.reward_type, mission.reward_id, mission.reward_num));
        }
        return new GetMissionRewardResult(received, items);
    }

    /// <summary>Begins the missions of a day or of a week anew; rewards that were not fetched lapse.</summary>
    public static void Restart(Account account, int missionType)
    {
        // Overwrites the rows whatever their state, so missions already rewarded can be earned
        // again.
        foreach (var mission in account.Masters.Table<_SD_MissionMaster>().Where(row => row.mission_type == missionType))
            account.Missions.Set(NotBegun(mission));
    }

    private static void Progress(Account account, int judge, Func<long, long> next, Predicate<_SD_MissionMaster>? only)
    {
        // Without a filter the call yields null, which is not false, so every running mission of
        // this judge type counts.
        foreach (var mission in Running(account).Where(mission => mission.judge_type == judge && only?.Invoke(mission) != false))
            Advance(account, mission, next(Status(account, mission).progress_count));
    }

    private static bool Settle(Account account, _SD_MissionMaster mission, Lazy<OpenPieces> boards)
    {
        var before = Status(account, mission);
        // Replaces the stored count instead of adding to it, so progress can also fall while the
        // mission is open. Null leaves counted deeds as they are.
        if (PresentValue(account, mission, boards) is { } value)
            Advance(account, mission, value);
        // Read again because Advance may have stored a new row; building on the earlier one would
        // undo the new count.
        var status = Status(account, mission);
        if (status.progress_count >= MasterTables.GetMissionTarget(mission))
            account.Missions.Set(status with { progress_state = RewardWaits, last_achieved_at = account.Now.UnixSeconds });
        return !Status(account, mission).Equals(before);
    }

    private static void Advance(Account account, _SD_MissionMaster mission, long progress)
    {
        var status = Status(account, mission);
        // Held within the range of int before the cast: 3,000,000,000 becomes 2,147,483,647
        // instead of wrapping to a negative number.
        var count = (int)Math.Clamp(progress, 0, int.MaxValue);
        // An unchanged count is not written, so last_count_up_at keeps the time of the last real
        // change.
        if (count != status.progress_count)
            account.Missions.Set(status with { progress_count = count, last_count_up_at = account.Now.UnixSeconds });
    }

    /// <summary>The missions that still count, in the order of their table.</summary>
    private static _SD_MissionMaster[] Running(Account account) => account.Masters.Table<_SD_MissionMaster>().Where(mission =>
        Status(account, mission).progress_state == Open
        && IsForClubOf(account, mission)
        && (mission.mission_type != MissionType.EVENT || account.Masters.IsEventRunning(mission.event_id, account.Now)));

    /// <summary>
    /// Events are judged by IsEventNotClosed here but by IsEventRunning in Running, so counting and
    /// fetching need not end together. An event without a master row gives no reward.
    /// </summary>
    private static bool IsRewardOpen(Account account, _SD_MissionMaster mission) =>
        IsForClubOf(account, mission)
        && (mission.mission_type != MissionType.EVENT
            || account.Masters.GetEventMaster(mission.event_id) is { } held && MasterTables.IsEventNotClosed(held, account.Now));

    /// <summary>
    /// A club id of 0 is for everyone. Otherwise the present club decides, so a player who has
    /// changed clubs cannot fetch a reward that waits from the old one.
    /// </summary>
    private static bool IsForClubOf(Account account, _SD_MissionMaster mission) =>
        mission.club_master_id == 0 || mission.club_master_id == account.Club.club_master_id;

    /// <summary>
    /// Even a mere look adds the missing row. That is harmless to the loops here, which go over the
    /// mission table and not over account.Missions.
    /// </summary>
    private static PlayerMissionStatus Status(Account account, _SD_MissionMaster mission)
    {
        var status = account.Missions.Find(mission.ID);
        if (status is not null)
            return status;
        status = NotBegun(mission);
        account.Missions.Add(status);
        return status;
    }

    private static PlayerMissionStatus NotBegun(_SD_MissionMaster mission) => new(mission.ID, 0, Open, 0, 0);

    /// <summary>The progress of a mission that looks at what the player has; null for one that counts deeds.</summary>
    private static long? PresentValue(Account account, _SD_MissionMaster mission, Lazy<OpenPieces> boards) => mission.judge_type switch
    {
        Judge.GET_CHARA => account.Characters.Count,
        Judge.GET_CHARA_ID => account.FindCharacter(mission.judge_value) is null ? 0 : 1,
        Judge.LVUP_CHARA => account.Characters.Max(character => character.level),
        Judge.SEVERAL_CHARA_LEVEL => account.Characters.Count(character => character.level >= mission.judge_value),
        Judge.LIMITBREAK_CHARA => account.Characters.Sum(character => character.limit_level_step),
        Judge.PLAYERRANK => account.Player.rank,
        Judge.RANK_MATCH_POINT => Math.Max(account.RankPoints, Status(account, mission).progress_count),
        Judge.OPEN_SKILLBOARD => boards.Value.Count,
        Judge.OPEN_SKILL_LVUP => boards.Value.CountOf(skillboardmaster_powertype_DEF.SKILL_LVUP),
        Judge.EVOLUTION_CHARA => boards.Value.CountOf(skillboardmaster_powertype_DEF.EVOLUTION),
        Judge.OPEN_ABILITY_LVUP => boards.Value.CountOf(
            skillboardmaster_powertype_DEF.ABILITY1_LVUP,
            skillboardmaster_powertype_DEF.ABILITY2_LVUP,
            skillboardmaster_powertype_DEF.ABILITY3_LVUP,
            skillboardmaster_powertype_DEF.ABILITY4_LVUP),
        Judge.MISSION_CLEAR_NUM => CountCleared(account, mission, _ => true),
        Judge.MISSION_ALLCLEAR => CountCleared(account, mission, other =>
            other.mission_type == mission.mission_type && other.event_id == mission.event_id),
        _ => null,
    };

    /// <summary>
    /// Waiting and received rewards count alike, so fetching one does not lower the number; a
    /// Restart of those missions does.
    /// </summary>
    private static int CountCleared(Account account, _SD_MissionMaster mission, Predicate<_SD_MissionMaster> counts) =>
        account.Masters.Table<_SD_MissionMaster>().Where(other =>
            other.ID != mission.ID && counts(other) && Status(account, other).progress_state != Open).Length;
}
