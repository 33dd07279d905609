/*
 * Lends the RewardCategory constants to ranking_point_reward_item_type, without additions.
 */
namespace Orvel.Masters;

public class rankingrankrewardmaster_item_category_DEF : RewardCategory;
