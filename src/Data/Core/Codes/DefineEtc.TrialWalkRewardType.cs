/*
 * Numbers trial walk rewards in rising order, with None as default.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum TrialWalkRewardType
    {
        None = 0,
        Bronze = 1,
        Silver = 2,
        Gold = 3,
    }
}
