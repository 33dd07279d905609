/*
 * Has only what RewardCategory gives it, for ranking title rewards.
 */
namespace Orvel.Masters;

public class rankingtitlerewardmaster_item_category_DEF : RewardCategory;
