/*
 * Numbers quest categories; MAX stays one above the last, so a new category moves it.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_CATEGORY
    {
        NONE = 0,
        STORY = 1,
        EVENT = 2,
        TRAINING = 3,
        Daily = 4,
        Coop = 5,
        TrialOrvel = 6,
        MAX = 7,
    }
}
