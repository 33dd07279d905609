/*
 * Answers mission lookups from one table that can be swapped. Until ReplaceMissionTable is called,
 * the Missions property gives the full loaded table; afterwards it gives the rows for one club, so
 * that call must come before the lookups it should narrow. The list methods build a predicate with
 * one of the static filter makers and let the table run it. FilterMissionsByClub and
 * GetMissionTarget neither read nor change this state.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    /// <summary>
    /// Null until a club is set. It is refilled from the loaded table, not from itself, so going
    /// from club 3 to club 5 leaves the rows of 0 and 5.
    /// </summary>
    private MasterTable<_SD_MissionMaster>? _missionsOfClub;

    private MasterTable<_SD_MissionMaster> Missions => _missionsOfClub ?? Table<_SD_MissionMaster>();

    /// <summary>The missions for every player and those of one club.</summary>
    public MasterTable<_SD_MissionMaster> FilterMissionsByClub(int clubMasterId) =>
        new(Table<_SD_MissionMaster>().Where(mission => mission.club_master_id == 0 || mission.club_master_id == clubMasterId),
            mission => mission.ID);

    /// <summary>Narrows what the mission lookups see to one club.</summary>
    public void ReplaceMissionTable(int clubMasterId) => _missionsOfClub = FilterMissionsByClub(clubMasterId);

    /// <summary>
    /// Once a club is set, the id of another club's mission is not found here, though the loaded
    /// table has it.
    /// </summary>
    public _SD_MissionMaster? GetMissionMaster_FromID(int id) => OrMiss(Missions.Find(id), id);

    /// <summary>
    /// The array is new, but its rows are the table's own objects, so a changed field shows in
    /// later lookups.
    /// </summary>
    public _SD_MissionMaster[] GetAllMissionMaster() => Missions.ToArray();

    /// <summary>
    /// In the filter, "or" joins the two types inside the pattern and binds before "&amp;&amp;", so
    /// the flag is required of both types.
    /// </summary>
    public _SD_MissionMaster[] GetMissionsByPassFlag(int passFlag) =>
        Missions.Where(MakeMissionFilterByPassFlag(passFlag));

    public _SD_MissionMaster[] GetMissionsTypes2And3(int passFlag) =>
        Missions.Where(MakeMissionFilterTypes2And3(passFlag));

    public _SD_MissionMaster[] GetMissionsByTypeAndPassFlag(int missionType, int passFlag) =>
        Missions.Where(MakeMissionFilterByTypeAndPassFlag(missionType, passFlag));

    public _SD_MissionMaster[] GetEventMissions(int eventId, int passFlag)
    {
        // Built once outside the lambda, so the scan does not create a new predicate for each row.
        var isOfEvent = MakeMissionFilterByTypeAndPassFlag(missionmaster_mission_type_DEF.EVENT, passFlag);
        return Missions.Where(mission => mission.event_id == eventId && isOfEvent(mission));
    }

    /// <summary>
    /// Rows are tested while the caller enumerates, and again on a second pass. The table is chosen
    /// at the call, so a later ReplaceMissionTable does not reach a sequence already handed out.
    /// Rows keep table order; they are not sorted by guide_display_order.
    /// </summary>
    public IEnumerable<_SD_MissionMaster> GetGuideMissions() => Missions.Each(mission => mission.guide_display_order > 0);

    public _SD_LoginBonusMaster? GetLoginBonusMaster(int id) => Find<_SD_LoginBonusMaster>(id);

    /// <summary>Lasting and guide missions.</summary>
    public static Predicate<_SD_MissionMaster> MakeMissionFilterByPassFlag(int passFlag) => mission =>
        mission.mission_type is missionmaster_mission_type_DEF.CONSTANT or missionmaster_mission_type_DEF.GUIDE
        && mission.pass_mission_flag == passFlag;

    /// <summary>Daily and weekly missions.</summary>
    public static Predicate<_SD_MissionMaster> MakeMissionFilterTypes2And3(int passFlag) => mission =>
        mission.mission_type is missionmaster_mission_type_DEF.DAILY or missionmaster_mission_type_DEF.WEEKLY
        && mission.pass_mission_flag == passFlag;

    public static Predicate<_SD_MissionMaster> MakeMissionFilterByTypeAndPassFlag(int missionType, int passFlag) => mission =>
        mission.mission_type == missionType && mission.pass_mission_flag == passFlag;

    /// <summary>The progress at which a mission is cleared. Where its value names a thing, a level or a time, that is a count of them.</summary>
    public static int GetMissionTarget(_SD_MissionMaster mission) => mission.judge_type switch
    {
        missionmaster_judge_type_DEF.CLEAR_QUEST
            or missionmaster_judge_type_DEF.CLEAR_TIME
            or missionmaster_judge_type_DEF.GET_CHARA_ID
            or missionmaster_judge_type_DEF.GET_EQUIPMENT_ID => 1,
        missionmaster_judge_type_DEF.SEVERAL_CHARA_LEVEL => 6,
        _ => mission.judge_value,
    };
}
