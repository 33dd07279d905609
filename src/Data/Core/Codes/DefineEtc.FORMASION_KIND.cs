/*
 * Tells two formation kinds apart, from 1, so zero is neither.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum FORMASION_KIND
    {
        NORMAL = 1,
        MATCH = 2,
    }
}
