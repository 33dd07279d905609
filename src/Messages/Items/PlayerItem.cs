namespace Orvel.Messages;

/// <summary>How many of an item the player holds.</summary>
public sealed record PlayerItem(long id, int item_master_id, int count, long expire_at = 0) : Message;
