/*
 * Inherits the RewardCategory constants unchanged, for the rewards of quest missions.
 */
namespace Orvel.Masters;

public class questmissionmaster_item_category_DEF : RewardCategory;
