using System.Collections;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>All missions. Enumerating them gives those that the player can do next, the best one first.</summary>
public sealed record MissionCollection(MissionModel[] missions) : IEnumerable<MissionModel>
{
    /// <summary>Makes them for the session.</summary>
    public static void CreateAllMissionModels()
    {
        var masters = MasterDataStore.Instance;
        SessionData.Instance.mission_GuildModels = new(
        [
            .. masters.GetAllMissionMaster()
                .Select(mission => new MissionModel(mission, mission.mission_type == missionmaster_mission_type_DEF.EVENT ? masters.GetEventMaster(mission.event_id) : null)),
        ]);
    }

    public IEnumerator<MissionModel> GetEnumerator() => missions.Where(static mission => mission.IsOpen).Order().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
