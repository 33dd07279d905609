namespace Orvel.Messages;

/// <summary>Exchanges lines of the exchange shop.</summary>
/// <param name="quantities">For each line, at the same place.</param>
public sealed record ExchangeItemsRequest(ValueList<int> exchange_ids, ValueList<int> quantities) : Message;
