/*
 * Tells kinds of gacha footer banner apart; zero means BADGE.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum FOOTER_GACHA_BANNER_TYPE
    {
        BADGE = 0,
        BANNER = 1,
        OTHER = 2,
    }
}
