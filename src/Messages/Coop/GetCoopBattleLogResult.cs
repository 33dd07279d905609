namespace Orvel.Messages;

/// <summary>A co-op battle as the asking player sees it.</summary>
/// <param name="other_member_formations">The three other seats.</param>
/// <param name="coop_battle_prize_list">One prize a seat, after the battle.</param>
public sealed record GetCoopBattleLogResult(
    PlayerQuestStatus? quest_status,
    PlayerQuestLog? quest_log,
    Formation? formation,
    ValueList<MultiPlayPlayerFormation>? other_member_formations,
    GetCoopBattleLogResultCoopBattleReward? coop_battle_reward,
    ValueList<GetCoopBattleLogResultCoopBattlePrizeList>? coop_battle_prize_list) : Message;
