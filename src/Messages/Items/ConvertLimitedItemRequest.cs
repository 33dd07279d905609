namespace Orvel.Messages;

/// <summary>Converts items whose time is over.</summary>
public sealed record ConvertLimitedItemRequest(ValueList<long> item_master_ids) : Message;
