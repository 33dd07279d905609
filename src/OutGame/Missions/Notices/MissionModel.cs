using Orvel.Game;
using Orvel.Masters;
using State = Orvel.Game.DefineEtc.MISSION_PROGRESS_STATE;

namespace Orvel.OutGame;

/// <summary>A mission as the game suggests it to the player: what can be done next comes first.</summary>
/// <param name="eventMaster">Only for missions of an event.</param>
public sealed record MissionModel(_SD_MissionMaster missionMaster, _SD_EventMaster? eventMaster) : IComparable<MissionModel>
{
    public int ID => missionMaster.ID;

    public string DisplayName => missionMaster.mission_name;

    public bool IsGuide => missionMaster.guide_display_order != 0;

    /// <summary>Whether the player can still work on it.</summary>
    public bool IsOpen => IsGuide && PlayerMissions.IsShown(missionMaster) && !PlayerMissions.IsCleared(ID) && IsWithinEvent(static x => x.end_date);

    private bool IsOfEvent => missionMaster.mission_type == missionmaster_mission_type_DEF.EVENT;

    public int CompareTo(MissionModel? other) => other == null ? -1 : Place().CompareTo(other.Place());

    private (bool, int, bool, bool, int, int) Place() => (
        !PlayerMissions.IsShown(missionMaster),
        PlayerMissions.StateOf(ID) switch { State.NotReceivedReward => 0, State.NotClear => 1, _ => 2 },
        !IsGuide,
        !IsWithinEvent(static x => x.close_date),
        missionMaster.guide_display_order,
        -ID);

    private bool IsWithinEvent(Func<_SD_EventMaster, int> end) =>
        !IsOfEvent || eventMaster != null && DefineDateTime.IsBetweenTime(ServerClock.Instance.GetNowUnixSeconds(), eventMaster.start_date, end(eventMaster));
}
