namespace Orvel.Messages;

/// <summary>What came with a draw.</summary>
public sealed record RollGachaOption(
    ValueList<Item> mileages,
    ValueList<Item> button_bonus,
    ValueList<Item> roll_reward,
    ValueList<Item> pickup_bonus) : Message;
