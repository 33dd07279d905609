namespace Orvel.Messages;

/// <summary>How often the player has exchanged a line of an event shop.</summary>
public sealed record PlayerEventExchangeStatus(int event_shop_master_id, int count) : Message;
