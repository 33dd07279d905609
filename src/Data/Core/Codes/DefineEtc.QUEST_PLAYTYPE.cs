/*
 * Tells play types apart; 2 is MULTI_PLAY, but SOLO_ONLY in QUEST_PLAY_MODE.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_PLAYTYPE
    {
        NONE = 0,
        SOLO_PLAY = 1,
        MULTI_PLAY = 2,
        PRIVETE_PLAY = 3,
    }
}
