namespace Orvel.Messages;

/// <summary>The rewards taken.</summary>
public sealed record GetEventRewardResult(ValueList<Item>? items) : Message;
