/*
 * Names the quest categories; IsQuestAreaOpen exempts only STORY from its weekday and campaign
 * test.
 */
namespace Orvel.Masters;

public class QuestCategory_DEF
{
    public const int NONE = 0;
    public const int STORY = 1;
    public const int EVENT = 2;
    public const int TRAINING = 3;
    public const int DAILY = 4;
    public const int COOP = 5;
    public const int TRIAL = 6;
}
