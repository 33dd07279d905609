/*
 * Takes its constants from RewardCategory and adds none of its own.
 */
namespace Orvel.Masters;

public class loginbonusmaster_item_category_DEF : RewardCategory;
