/*
 * Offers the RewardCategory constants under a name for mission items.
 */
namespace Orvel.Masters;

public class missionmaster_item_type_DEF : RewardCategory;
