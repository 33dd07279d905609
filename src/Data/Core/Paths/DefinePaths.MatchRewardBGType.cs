/*
 * Chooses the column picture whose path MATCH_REWARD_BG returns.
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    public enum MatchRewardBGType
    {
        black = 0,
        blue = 1,
        red = 2,
    }
}
