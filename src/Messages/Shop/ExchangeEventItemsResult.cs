namespace Orvel.Messages;

/// <summary>What the exchange brought.</summary>
public sealed record ExchangeEventItemsResult(ValueList<Item>? items) : Message;
