namespace Orvel.Messages;

/// <summary>What the player has reached in one quest.</summary>
/// <param name="play_count">Counts against the quest's limit.</param>
/// <param name="fastest_clear_time">In 1/10000 seconds.</param>
public sealed record PlayerQuestStatus(
    long id,
    long player_id,
    int quest_id,
    bool? clear_flg,
    int total_count,
    int skip_count,
    int play_count,
    int play_reset_time,
    int max_height,
    int max_trick,
    int max_combo,
    int max_block,
    int max_total_damage,
    int fastest_clear_time,
    ValueList<int>? clear_reward = null,
    ValueList<int>? multi_reward = null,
    ValueList<int>? mvp_reward = null) : Message;
