namespace Orvel.Messages;

/// <summary>How often the player has bought a line of the shop.</summary>
public sealed record PlayerShopStatus(int shop_master_id, int count) : Message;
