using Orvel.Messages;

namespace Orvel.Server.Tests;

internal static class StateExtensions
{
    public static int CountOf(this GetPlayerResult state, int itemId) =>
        state.items!.Find(item => item.item_master_id == itemId)?.count ?? 0;
}
