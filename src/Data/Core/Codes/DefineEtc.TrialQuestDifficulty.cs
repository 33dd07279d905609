/*
 * Numbers trial difficulties; Hard is 2 here, 1 in QUEST_DIFFICULTY.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum TrialQuestDifficulty
    {
        Easy = 0,
        Normal = 1,
        Hard = 2,
    }
}
