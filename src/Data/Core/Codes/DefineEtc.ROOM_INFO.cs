/*
 * Tells public rooms from private ones; unset means PUBLIC_ROOM.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum ROOM_INFO
    {
        PUBLIC_ROOM = 0,
        PRIVATE_ROOM = 1,
    }
}
