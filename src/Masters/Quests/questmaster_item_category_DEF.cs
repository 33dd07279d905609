/*
 * Gives the RewardCategory constants a name for the item_category_id of drops.
 */
namespace Orvel.Masters;

public class questmaster_item_category_DEF : RewardCategory;
