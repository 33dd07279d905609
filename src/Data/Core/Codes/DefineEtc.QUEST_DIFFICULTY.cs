/*
 * Tells two difficulties apart; GetQuestDifficulty turns them into text.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_DIFFICULTY
    {
        NOMAL = 0,
        HARD = 1,
    }
}
