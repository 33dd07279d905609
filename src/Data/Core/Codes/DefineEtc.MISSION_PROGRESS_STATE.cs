/*
 * Orders mission progress from not cleared, through reward waiting, to received.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum MISSION_PROGRESS_STATE
    {
        NotClear = 0,
        NotReceivedReward = 1,
        ReceivedReward = 2,
    }
}
