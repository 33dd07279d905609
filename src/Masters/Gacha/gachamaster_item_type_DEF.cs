/*
 * Gives the constants inherited from RewardCategory a name for gacha items.
 */
namespace Orvel.Masters;

public class gachamaster_item_type_DEF : RewardCategory;
