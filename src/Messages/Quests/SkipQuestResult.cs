namespace Orvel.Messages;

/// <summary>What the skipped quest brought.</summary>
public sealed record SkipQuestResult(
    long pp_id,
    int player_coin,
    int player_add_coin,
    int player_exp,
    int player_add_exp,
    ValueList<long>? character_ids,
    ValueList<int>? character_exp,
    int character_add_exp,
    ValueList<int>? drop_item_ids,
    ValueList<int>? drop_item_num,
    ValueList<int>? drop_item_sp) : Message;
