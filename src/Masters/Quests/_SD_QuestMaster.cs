/*
 * Splits required_cost by cost type, before any campaign rate, which GetQuestCost applies.
 */
namespace Orvel.Masters;

public partial class _SD_QuestMaster
{
    /// <summary>
    /// Both tests are needed: a stamina quest whose cost_item_id is 1000 needs no coins.
    /// </summary>
    public bool IsCoinRequired => cost_type == QuestCostType.Item && cost_item_id == 1000;

    public int RequiredCoins => IsCoinRequired ? required_cost : 0;

    public int RequiredStamina => cost_type == QuestCostType.Stamina ? required_cost : 0;
}
