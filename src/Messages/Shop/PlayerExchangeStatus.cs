namespace Orvel.Messages;

/// <summary>How often the player has exchanged a line of the exchange shop.</summary>
public sealed record PlayerExchangeStatus(
    long player_id,
    long exchange_shop_master_id,
    int count,
    long? reset_date = null) : Message;
