/*
 * Inherits its constants from RewardCategory, for ranking point rewards.
 */
namespace Orvel.Masters;

public class rankingpointrewardmaster_item_category_DEF : RewardCategory;
