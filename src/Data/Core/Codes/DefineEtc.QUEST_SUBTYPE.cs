/*
 * Tells quest subtypes apart; TRAINING is 1 here, 3 in QUEST_CATEGORY.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_SUBTYPE
    {
        WEEKLY = 0,
        TRAINING = 1,
    }
}
