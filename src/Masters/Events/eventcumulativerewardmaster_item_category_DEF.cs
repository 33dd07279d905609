/*
 * Gives the constants inherited from RewardCategory a name for cumulative event rewards.
 */
namespace Orvel.Masters;

public class eventcumulativerewardmaster_item_category_DEF : RewardCategory;
