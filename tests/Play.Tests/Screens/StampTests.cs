using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public sealed class StampTests
{
    [Fact]
    public void The_player_s_own_order_of_stamps_is_kept() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        var before = RoomStamps.Chosen;
        screens.CreateDialog<Dialog_StampEdit>();
        await GameHere.Run("tap first", "tap own3", "shot stamps.png", "tap 決定", "gone Dialog_StampEdit");
        await PlayerDataStore.SGetPlayerAsync(Messages.GetPlayerRequest.CreateAll());
        Assert.Equal([before[2], before[1], before[0], .. before[3..]], RoomStamps.Chosen);
    });
}
