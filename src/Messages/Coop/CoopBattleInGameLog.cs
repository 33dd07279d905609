namespace Orvel.Messages;

/// <summary>The figures of one seat of a co-op battle.</summary>
public sealed record CoopBattleInGameLog(
    CoopBattleInGameLogMultiPlayPlayer multi_play_player,
    ValueList<int>? achieved_quest_mission_master_ids,
    InGameLog in_game_log,
    ValueList<int>? coop_battle_fever_gauge_condition_master_ids) : Message;
