/*
 * Tells ways of recovering stamina apart; unset means ITEM.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum RECOVERY_STAMINA_TYPE
    {
        ITEM = 0,
        ORB = 1,
        DAILY = 2,
    }
}
