/*
 * Adds no value of its own: ITEM is 1 here because RewardCategory sets it.
 */
namespace Orvel.Masters;

public class seasonpassmaster_reward_type_DEF : RewardCategory;
