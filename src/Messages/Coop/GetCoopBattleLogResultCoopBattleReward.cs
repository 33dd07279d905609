namespace Orvel.Messages;

/// <summary>What a co-op battle brought beside the quest's own rewards.</summary>
/// <param name="first_contact">None where everybody knew each other.</param>
public sealed record GetCoopBattleLogResultCoopBattleReward(
    ValueList<Item>? daily_additional_rewards,
    ValueList<Item>? coop_battle_prize_rewards,
    FirstContact? first_contact = null) : Message;
