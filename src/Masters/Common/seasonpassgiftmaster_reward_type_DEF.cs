/*
 * Takes its values from RewardCategory alone, so a change there also changes them here.
 */
namespace Orvel.Masters;

public class seasonpassgiftmaster_reward_type_DEF : RewardCategory;
