/*
 * Groups the masters once, by whether they are shown and whether their reward has been received;
 * the getters only read these groups, so later progress does not appear before the next Reset.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Splits all missions into those that the player may see and the others. <see cref="Reset"/> looks anew.</summary>
public sealed class MissionShowHideManager
{
    private ILookup<(bool IsShown, bool IsReceived), _SD_MissionMaster> _missions = null!;

    public MissionShowHideManager() => Reset();

    public void Reset() => _missions = MasterDataStore.Instance.GetAllMissionMaster()
        .OrderBy(static mission => mission.ID)
        .ToLookup(static mission => (PlayerMissions.IsShown(mission), PlayerMissions.StateOf(mission.ID) == DefineEtc.MISSION_PROGRESS_STATE.ReceivedReward));

    /// <summary>
    /// A lookup answers an unknown key with an empty sequence, so no group is ever null.
    /// </summary>
    public IEnumerable<_SD_MissionMaster> GetShowMissionMasterByReceived() => _missions[(true, true)];

    public IEnumerable<_SD_MissionMaster> GetShowMissionMastersByNoneReceived() => _missions[(true, false)];

    /// <summary>
    /// Sorted by ID only within each half: hidden missions 1 (received) and 2 (not received) come
    /// out as 2, 1.
    /// </summary>
    public IEnumerable<_SD_MissionMaster> GetHideMissionMaster() => _missions[(false, false)].Concat(_missions[(false, true)]);
}
