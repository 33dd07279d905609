/*
 * Numbers parts of a room player's data; WERPONS is 2, EQUIP_CATEGORY.WEAPONS 1.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum ROOM_PLAYER_DATA
    {
        None = 0,
        CHARACTOR = 1,
        WERPONS = 2,
        ARMORS = 3,
        ACCESSORIES = 4,
    }
}
