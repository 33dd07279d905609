/*
 * Says which ways of play a quest allows; numbers differ from QUEST_PLAYTYPE.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_PLAY_MODE
    {
        NONE = 0,
        SOLO_AND_MULTI = 1,
        SOLO_ONLY = 2,
        MULTI_ONLY = 3,
    }
}
