/*
 * Tests the ways to refill stamina: how many items of a kind are of use, and which items are
 * offered in which order. The clock, the master records and the player's items are set up by the
 * test.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.Game.Tests.Ui;

public class RecoveryItemTests : GameTest
{
    private const int Now = 1_700_000_000;

    /// <summary>
    /// An item gives 50 of at most 120, and the number is rounded up: from 0 it takes 3, from 70
    /// one, from 69 two. It is limited by what is owned, and a full stamina still gives 1.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 9)]
    [InlineData(2, 0, 2)]
    [InlineData(1, 70, 9)]
    [InlineData(2, 69, 9)]
    [InlineData(1, 120, 9)]
    public void As_many_items_are_useful_as_fill_the_stamina_up(int useful, int stamina, int owned) =>
        Assert.Equal(useful, new RecoveryItem(RECOVERY_STAMINA_TYPE.ITEM, Item(1), owned).CountUseful(stamina, maximum: 120));

    [Fact]
    public void What_ends_soon_is_offered_first_and_what_has_ended_not_at_all()
    {
        ServerClock.Instance.SetTime(Now, ServerClockKind.NORMAL);
        MasterDataStore.Instance.Put(Item(1), Item(2), Item(3, 0, Now + 9), Item(4, 0, Now + 5), Item(5, 0, Now - 1), Item(6, Now + 1, Now + 5));
        // The player owns items 2 to 6, so item 1 is missing from the offer. Item 5 has ended and
        // item 6 has not begun.
        Run(PlayerDataStore.DataStore.UpdatePlayerData(
            new GetPlayerRequest(item: true), new GetPlayerResult(items: [.. Enumerable.Range(2, 5).Select(static id => new PlayerItem(id, id, 1))])));

        var ways = RecoveryItem.List();

        Assert.Equal([RECOVERY_STAMINA_TYPE.DAILY, RECOVERY_STAMINA_TYPE.ORB], ways.Take(2).Select(static way => way.type));
        // Item 4 ends before item 3, and item 2, which has no end, comes last.
        Assert.Equal([4, 3, 2], ways.Skip(2).Select(static way => way.ItemMaster!.ID));
    }

    /// <summary>
    /// Without a start the item has no time limit, and its end of 0 means nothing. A start of 0
    /// does set the limit, with only the end to matter.
    /// </summary>
    private static _SD_ItemMaster Item(int id, int? start = null, int end = 0) => new()
    {
        ID = id, name = "", item_type = itemmaster_item_type_DEF.STAMINA_R, item_effect = 50, use_limit_flg = start == null ? 0 : 1, start_date = start ?? 0, end_date = end,
    };
}
