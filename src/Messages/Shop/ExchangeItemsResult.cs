namespace Orvel.Messages;

/// <summary>What the exchange brought.</summary>
public sealed record ExchangeItemsResult(ValueList<Item>? items) : Message;
