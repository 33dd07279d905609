/*
 * Gives the constants inherited from RewardCategory a name for event shop goods.
 */
namespace Orvel.Masters;

public class eventshopmaster_item_category_DEF : RewardCategory;
