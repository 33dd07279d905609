/*
 * Names campaign effects; GetQuestCost looks up QUEST_PLAY_COST to divide stamina costs.
 */
namespace Orvel.Masters;

public class campaign_effect_type_DEF
{
    public const int QUEST_PLAY_COST = 1;
    public const int QUEST_DROP_ITEM = 2;
}
