namespace Orvel.Messages;

/// <summary>The prize of one seat.</summary>
public sealed record GetCoopBattleLogResultCoopBattlePrizeList(
    MultiPlayPlayer? multi_play_player,
    int coop_battle_prize_master_id,
    int prize_received_value) : Message;
