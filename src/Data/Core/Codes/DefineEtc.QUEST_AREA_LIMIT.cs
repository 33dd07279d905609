/*
 * Tells quest area limits apart from 1; zero is undefined.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_AREA_LIMIT
    {
        UNLIMITED = 1,
        LIMITED = 2,
        DAILY = 3,
    }
}
