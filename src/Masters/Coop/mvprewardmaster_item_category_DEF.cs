/*
 * Shares the numbers of RewardCategory and declares none, so both always agree.
 */
namespace Orvel.Masters;

public class mvprewardmaster_item_category_DEF : RewardCategory;
