namespace Orvel.Messages;

/// <summary>The prizes drawn, both lists in the order of the draws.</summary>
public sealed record RollEventBoxGachaResult(
    ValueList<int> get_lottery_master_ids,
    ValueList<Item> get_items) : Message;
