/*
 * Reads a status's shop id, cast to int, and its count straight from the message.
 */
using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerExchangeStatusExtensions
{
    extension(PlayerExchangeStatus status)
    {
        public int ExchangeShopMasterId => (int)status.exchange_shop_master_id;

        public int Count => status.count;
    }
}
