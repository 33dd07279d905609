/*
 * Numbers battle values; CR, at 6, lies beyond MAX.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum BATTLE_STATUS
    {
        NONE = 0,
        HP = 1,
        ATK = 2,
        TA = 3,
        TOTAL = 4,
        MAX = 5,
        CR = 6,
    }
}
