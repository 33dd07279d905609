using System.Text.Json.Serialization;

namespace Orvel.Messages;

/// <summary>Reports a quest's end.</summary>
/// <param name="clear_time">In 1/10000 seconds.</param>
/// <param name="achieved_quest_mission_master_ids">Null after a loss.</param>
public sealed record PostProcessQuestRequest(
    long quest_log_id,
    int clear_time,
    [property: JsonPropertyName("continue")] ValueList<ContinueItem>? _continue,
    bool clear_flg,
    ValueList<int>? achieved_quest_mission_master_ids,
    InGameLog in_game_log) : Message;
