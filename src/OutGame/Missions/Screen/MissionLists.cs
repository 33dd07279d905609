using Orvel.Game;
using Orvel.Masters;
using static Orvel.Masters.missionmaster_mission_type_DEF;

namespace Orvel.OutGame;

/// <summary>What each page of the missions' screen lists. A mission whose reward has just been received stays until <see cref="Forget"/>.</summary>
public sealed class MissionLists
{
    private readonly HashSet<int> _justReceived = [];

    public static IEnumerable<MissionMenuTab> Tabs => Enum.GetValues<MissionMenuTab>();

    /// <summary>Those that stay until they are reached.</summary>
    public MissionScrollItemData[] Lasting => [.. InOrder(Shown(CONSTANT)).Select(static mission => new MissionScrollItemData(mission))];

    /// <summary>Those of all pages whose reward waits.</summary>
    public MissionData[] Waiting => [.. Tabs.SelectMany(Of).Where(static line => line.CanReceiveContent).Select(static line => line.missionData!)];

    public void Keep(IEnumerable<long> received) => _justReceived.UnionWith(received.Select(static id => (int)id));

    public void Forget() => _justReceived.Clear();

    /// <summary>As the player's missions are now.</summary>
    public MissionScrollItemData[] Of(MissionMenuTab tab) => tab switch
    {
        MissionMenuTab.Rotary => [.. InOrder(Shown(DAILY, WEEKLY)).Select(static mission => new MissionScrollItemData(mission))],
        MissionMenuTab.Guide => [.. InOrder(Shown(CONSTANT, GUIDE)).Select(static mission => new MissionScrollItemData(mission))],
        _ => [.. OfEvents()],
    };

    public bool HasReward(MissionMenuTab tab) => Of(tab).Any(static line => line.CanReceiveContent);

    /// <summary>What has been cleared stands first; the missions of the day stand before those of the week.</summary>
    private static IEnumerable<MissionData> InOrder(IEnumerable<MissionData> missions) => missions
        .OrderByDescending(static mission => mission.IsClear)
        .ThenBy(static mission => mission.MissionType == WEEKLY)
        .ThenBy(static mission => mission.Master.display_order)
        .ThenBy(static mission => mission.ID);

    private static IEnumerable<MissionData> All(params int[] types) => MissionData.CreateDatas(
        MasterDataStore.Instance.GetAllMissionMaster().Where(mission => mission.pass_mission_flag == 0 && types.Contains(mission.mission_type)));

    private IEnumerable<MissionData> Shown(params int[] types) => All(types).Where(IsShown);

    private bool IsShown(MissionData mission) => PlayerMissions.IsShown(mission.Master) && (!mission.IsReceived || _justReceived.Contains(mission.ID));

    /// <summary>Each event with its name above; the one whose missions come first stands first.</summary>
    private IEnumerable<MissionScrollItemData> OfEvents()
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        return All(EVENT)
            .GroupBy(static mission => mission.EventID)
            .OrderBy(static missions => missions.Min(static mission => mission.Master.display_order)).ThenBy(static missions => missions.Key)
            .SelectMany(missions => MasterDataStore.Instance.GetEventMaster(missions.Key) is { } held && now.IsWithin(held.start_date, held.close_date)
                ? OfEvent(held, [.. missions])
                : []);
    }

    /// <summary>When an event is over, only its rewards are left.</summary>
    private IEnumerable<MissionScrollItemData> OfEvent(_SD_EventMaster held, MissionData[] missions)
    {
        MissionData[] shown = [.. missions.Where(mission => IsShown(mission) && (mission.IsClear || !mission.IsEndEvent))];
        yield return new MissionScrollItemData(eventTitle: held.name);
        foreach (var mission in InOrder(shown))
            yield return new MissionScrollItemData(mission);
        if (shown.Length == 0)
            yield return new MissionScrollItemData(eventPanelText: missions.Any(static mission => !mission.IsClear) ? MissionScrollItemData.NOTSHOW_MESSAGE : MissionScrollItemData.ALLCLEAR_MESSAGE);
    }
}
