/*
 * Checks how player properties are gathered, sent and read back, and how the maker of a room
 * regains its lead. A second client in the same room shows what really went out, as opposed to
 * what the game's own player holds. Frames must be played between a change and a look at the other
 * side.
 */
using Orvel.Messages;
using Orvel.Rooms;

namespace Orvel.Game.Tests;

public sealed class PlayerPropertyTests : OnlineTest
{
    [Fact]
    public void What_a_player_notes_goes_out_in_one_piece_and_keeps_its_types()
    {
        EnterOwn("room");
        var other = Enter("room");
        var self = Own.LocalPlayer;
        self.SetUserName("みなと");
        self.SetCharacterAbirity(2, 1, 77);
        // Noted values are held back: even the player's own name reads as empty until they are
        // applied.
        Assert.Equal("", self.GetUserName());
        self.SetReadyWithApply(true);
        self.SetCustomProperties(new PropertyTable { ["PLID"] = 5 });
        Play(2);
        var seen = other.CurrentRoom!.GetPlayer(1)!;
        Assert.Equal(("みなと", 77, true), (seen.GetUserName(), seen.CustomProperties.Get<int>("CAB2_1"), seen.IsReady()));
        // PLID was sent as an int, but the ID is read as a long, so it falls back to 0; a rank
        // that was not set reads as 1.
        Assert.Equal((0L, 1), (seen.GetPlayerId(), seen.GetUserRank()));

        self.SetUserTitleID(3);
        self.SetDataApply();
        self.ResetPropsForRoom();
        Assert.Equal(("みなと", 3, false), (self.GetUserName(), self.GetUserTitleID(), self.IsReady()));
        Play(2);
        // The reset stays with the own player: the other client still sees ready as true after two
        // more frames.
        Assert.True(seen.IsReady());
    }

    [Fact]
    public void Who_made_a_room_takes_its_lead_back()
    {
        Assert.False(RoomPropertiesExtends.CheckRoomCreater());
        EnterOwn("room");
        var other = Enter("room");
        Own.CurrentRoom!.SetCustomProperties(new PropertyTable { [RoomPropertiesExtends.ROOM_CREATE_PLAYER] = "me" });
        other.SetMasterClient(other.LocalPlayer);
        Play(2);
        // The room names "me" as its maker, but the player data is not loaded yet, so there is no
        // match until UpdatePlayerData has run.
        Assert.False(RoomPropertiesExtends.CheckRoomCreater());
        Run(PlayerDataStore.DataStore.UpdatePlayerData(
            new GetPlayerRequest(player: true),
            new GetPlayerResult(player: new Player(1, "key", "ツミキ", "me", 1, 1, 0, null, 0, null), player_stamina: new(0, 0, 0, 0), player_club: new(0), player_titles: [])));
        Assert.True(RoomPropertiesExtends.CheckRoomCreater());
        Play(2);
        Assert.True(Own.IsMasterClient);
    }
}
