namespace Orvel.Messages;

/// <summary>What the items became, in the order of the request.</summary>
public sealed record ConvertLimitedItemResult(ValueList<Item>? items) : Message;
