/*
 * Repeats the RewardCategory constants by inheritance, for weekly arena rewards.
 */
namespace Orvel.Masters;

public class arenaweeklyrewardmaster_item_category_DEF : RewardCategory;
