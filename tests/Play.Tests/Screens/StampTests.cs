/*
 * Checks that the stamps a player arranges in Dialog_StampEdit keep their places. Both tests
 * change the first place, confirm with 決定, fetch the player once more and only then read
 * RoomStamps.Chosen.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public sealed class StampTests
{
    [Fact]
    public void The_player_s_own_order_of_stamps_is_kept() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        var before = RoomStamps.Chosen;
        screens.CreateDialog<Dialog_StampEdit>();
        await GameHere.Run("tap first", "tap stamps/stamp3", "shot stamps.png", "tap 決定", "gone Dialog_StampEdit");
        // Without this request the comparison could rest on what the dialog left in memory.
        await PlayerDataStore.SGetPlayerAsync(Messages.GetPlayerRequest.CreateAll());
        // The first and the third change places: a, b, c becomes c, b, a, and the rest stays.
        Assert.Equal([before[2], before[1], before[0], .. before[3..]], RoomStamps.Chosen);
    });

    /// <summary>There are only six as yet: a rice ball joins them.</summary>
    [Fact]
    public void Who_has_more_stamps_than_places_can_choose_from_all() => ScreenHere.Play(
        static account =>
        {
            account.Store(10095010, 1);
            account.Store(10095020, 1);
        },
        static async screens =>
        {
            // Has to come before RoomStamps.Own is read and the dialog opens: stamps/stamp7 is
            // there only when seven are owned.
            var riceBall = MasterDataStore.Instance.GetItemData(10050010)!;
            (riceBall.item_type, riceBall.image_id) = (itemmaster_item_type_DEF.STAMP, 81);
            var last = RoomStamps.Own.Last().ID;
            // Guards the test itself: a stamp that was chosen already could stand in the first
            // place without any edit.
            Assert.DoesNotContain(last, RoomStamps.Chosen);
            screens.CreateDialog<Dialog_StampEdit>();
            await GameHere.Run("tap first", "shot artifacts/screens/stamps_seven.png", "drag 540 1300 540 900", "sleep 1", "tap stamps/stamp7", "sleep 0.5", "shot artifacts/screens/stamps_seventh.png", "tap 決定", "gone Dialog_StampEdit");
            await PlayerDataStore.SGetPlayerAsync(Messages.GetPlayerRequest.CreateAll());
            Assert.Equal(last, RoomStamps.Chosen[0]);
        });
}
