/*
 * Adds nothing to RewardCategory; it only names it for arena ranks.
 */
namespace Orvel.Masters;

public class arenarankrewardmaster_item_category_DEF : RewardCategory;
