namespace Orvel.Messages;

/// <summary>Exchanges lines of an event shop.</summary>
/// <param name="event_ids">Ids of the lines, not of events.</param>
/// <param name="quantities">For each line, at the same place.</param>
public sealed record ExchangeEventItemsRequest(ValueList<int> event_ids, ValueList<int> quantities) : Message;
