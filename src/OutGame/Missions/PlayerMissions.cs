using Orvel.Game;
using Orvel.Masters;
using State = Orvel.Game.DefineEtc.MISSION_PROGRESS_STATE;

namespace Orvel.OutGame;

/// <summary>What the player has reached in his missions, and which of them he may know of.</summary>
public static class PlayerMissions
{
    /// <summary>More than any chain of missions has; only a ring of them is longer.</summary>
    private const int LongestChain = 100;

    public static State StateOf(int missionId) => (State)(PlayerDataStore.DataStore.Missions.GetValueOrDefault(missionId)?.progress_state ?? 0);

    /// <summary>Whether its reward has been received or waits.</summary>
    public static bool IsCleared(int missionId) => StateOf(missionId) != State.NotClear;

    /// <summary>A mission is shown once the one before it has been cleared, and all before that.</summary>
    public static bool IsShown(_SD_MissionMaster mission)
    {
        for (var steps = 0; steps <= LongestChain; steps++)
        {
            if (mission.display_flg_id == 0 || MasterDataStore.Instance.GetMissionMaster_FromID(mission.display_flg_id) is not { } before)
                return true;
            if (!IsCleared(before.ID))
                return false;
            mission = before;
        }
        return false;
    }
}
