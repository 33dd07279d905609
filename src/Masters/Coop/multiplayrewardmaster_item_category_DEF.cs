/*
 * Inherits the numbers of RewardCategory, so a kind added there appears here as well.
 */
namespace Orvel.Masters;

public class multiplayrewardmaster_item_category_DEF : RewardCategory;
