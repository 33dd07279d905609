/*
 * Tells follow relations apart; FRIEND equals FOLLOW and FOLLOWER combined.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum FOLLOW_STATUS
    {
        NONE = 0,
        FOLLOW = 1,
        FOLLOWER = 2,
        FRIEND = 3,
    }
}
