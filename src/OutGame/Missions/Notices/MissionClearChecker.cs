using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

public static class MissionClearChecker
{
    /// <summary>The missions whose reward has come to wait. One that was received and is cleared again, on a new day, counts too.</summary>
    public static IEnumerable<int> Calc(IReadOnlyDictionary<int, PlayerMissionStatus> before, IReadOnlyDictionary<int, PlayerMissionStatus> after) =>
        after.Where(mission => IsMissionClear(mission.Value) && !(before.TryGetValue(mission.Key, out var old) && IsMissionClear(old))).Select(static mission => mission.Key);

    private static bool IsMissionClear(PlayerMissionStatus mission) => mission.progress_state == (int)DefineEtc.MISSION_PROGRESS_STATE.NotReceivedReward;
}
