namespace Orvel.Messages;

/// <summary>What is left in the box the player draws from.</summary>
/// <param name="current_box_num">From 1.</param>
public sealed record PlayerEventBoxGachaState(
    int event_box_gacha_id,
    int current_box_num,
    ValueList<BoxGachaRemainItem> remain_items) : Message;
