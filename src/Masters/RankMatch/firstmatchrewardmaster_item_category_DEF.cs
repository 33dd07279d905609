/*
 * Draws its constants from RewardCategory, for first match rewards.
 */
namespace Orvel.Masters;

public class firstmatchrewardmaster_item_category_DEF : RewardCategory;
