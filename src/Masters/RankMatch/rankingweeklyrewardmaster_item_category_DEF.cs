/*
 * Passes on the RewardCategory constants, for weekly ranking rewards.
 */
namespace Orvel.Masters;

public class rankingweeklyrewardmaster_item_category_DEF : RewardCategory;
