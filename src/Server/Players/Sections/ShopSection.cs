/*
 * Keeps three lists apart, for shop, exchange and event exchange, so the same number can be an id
 * in each of them without a clash.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>What the player has taken from the shops.</summary>
sealed class ShopSection
{
    public Rows<int, PlayerShopStatus> player_shop_status { get; set; } = new(line => line.shop_master_id);
    public Rows<long, PlayerExchangeStatus> player_exchange_status { get; set; } = new(line => line.exchange_shop_master_id);
    public Rows<int, PlayerEventExchangeStatus> player_event_exchange_statuses { get; set; } = new(line => line.event_shop_master_id);
}
