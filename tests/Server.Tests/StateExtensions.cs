using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

internal static class StateExtensions
{
    public static int CountOf(this GetPlayerResult state, int itemId) =>
        state.items!.Find(item => item.item_master_id == itemId)?.count ?? 0;

    /// <summary>So much of everything that nothing is too dear.</summary>
    public static void StoreEverything(this Account account)
    {
        foreach (var item in account.Masters.Table<_SD_ItemMaster>().Rows)
            account.Store(item.ID, 1_000_000_000);
    }

    /// <summary>Everybody whom the player has not met yet.</summary>
    public static IEnumerable<Item> Strangers(this Account account) => account.Masters.Table<_SD_CharaMaster>()
        .Where(friend => account.FindCharacter(friend.ID) == null).Select(static friend => new Item(RewardCategory.CHAR, friend.ID, 1));
}
