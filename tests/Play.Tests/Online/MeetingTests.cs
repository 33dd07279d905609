/*
 * Brings two players together without points, in friends' rooms, free matches and rooms picked
 * from a list, and checks what the player sees when the other one is not ready, leaves or has
 * filled the room. Meet puts a simulated player into a named room with all the data that a real
 * one would show. The tests then drive the game by steps on its screens and the other side by
 * setting its player's state directly. Both ends talk only through these states in the room, so a
 * test waits for each answer before it sets the next one.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using static Orvel.OutGame.FriendMatchCheckState;

namespace Orvel.Play.Tests;

/// <summary>How two players come together for a match without points.</summary>
public sealed class MeetingTests
{
    [Fact]
    public void A_friend_starts_the_match_only_with_a_guest_who_is_ready() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var host = await Meet(rooms, "FR2ND");
        screens.CreateMenu<OutGame_FriendMatchTop>();
        // Typed in small letters, the number still has to lead into the room FR2ND.
        await GameHere.Run("tap roomNo", "type fr2nd", "tap Button_enter", "wait 対戦相手が準備中です 20");
        var (self, other) = (RoomNetwork.Client.LocalPlayer, host.Client.LocalPlayer);
        // The host asks whether the guest is ready. Before the guest has pressed his button the
        // answer is NG, and afterwards the same question brings OK.
        other.SetReadyStatus((int)GuestCheck);
        await Delay.Until(() => self.GetReadyStatus() == (int)GuestResult_NG);
        // The question is taken back, and the guest's answer has to follow to Default. Without
        // this the second question would change nothing, and the old answer would still stand.
        other.SetReadyStatus((int)Default);
        await Delay.Until(() => self.GetReadyStatus() == (int)Default);
        await GameHere.Run("tap Button_ready", "wait 準備をやめる");
        other.SetReadyStatus((int)GuestCheck);
        await Delay.Until(() => self.GetReadyStatus() == (int)GuestResult_OK);
        await GameHere.Run("wait Menu_MatchingForFriendMatch", "sleep 1", "shot friend_matching.png");
        // The matching screen alone starts nothing; the battle begins after the host has set both
        // of these.
        other.SetMatchWithApply(true);
        other.SetReadyWithApply(true);
        await Begins();
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_turns_back_before_the_match_ends_the_room_for_both(bool isFriend) => ScreenHere.Play(static _ => { }, async screens =>
    {
        using var rooms = new RoomsHere();
        using var host = await Meet(rooms, "FR3ND");
        screens.CreateMenu<OutGame_FriendMatchTop>();
        // The detour to a character's details and back must not lose the room, as the button for
        // getting ready is needed right after it.
        await GameHere.Run("tap roomNo", "type fr3nd", "tap Button_enter", "wait 対戦相手が準備中です 20", "sleep 1", "shot friend_room.png", "tap place2/touch", "wait Menu_CharacterDetail", "tap もどる", "wait Button_ready", "tap Button_ready", "wait 準備をやめる");
        host.Client.LocalPlayer.SetReadyStatus((int)GuestCheck);
        await GameHere.Run("wait Menu_MatchingForFriendMatch");
        // Either the host's line is cut, or the player asks to stop by himself. Both ways lead
        // back to the entrance with the connection closed.
        if (isFriend)
            host.Door.Cut();
        await GameHere.Run(isFriend ? ["wait 対戦相手が、退出しました。 20"] : ["tap Button_abort", "wait Dialog_AbortMatchingConfirm", "sleep 1", "shot friend_abort.png", "wait 対戦をやめて、 20"]);
        await GameHere.Run("tap 閉じる", "wait Menu_FriendMatchTop");
        Assert.False(RoomNetwork.Client.IsConnected);
    });

    [Fact]
    public void Whoever_wants_a_free_match_meets_the_one_who_waits() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var other = await Meet(rooms, "FREE_1");
        screens.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run("tap Button_free", "wait Button_go", "sleep 1", "shot free_match.png", "tap Button_go");
        other.Client.LocalPlayer.SetReadyWithApply(true);
        await Begins();
        // The player has joined the room that was waiting and has not opened one of his own.
        Assert.Equal("FREE_1", RoomNetwork.Client.CurrentRoom!.Name);
    });

    /// <summary>The first one stops his search just when somebody comes.</summary>
    [Fact]
    public void A_free_match_begins_only_with_somebody_who_agrees() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        // This one is in the room but never says that he is ready, and he leaves at the end of the
        // block.
        using (await Meet(rooms, "FREE_1"))
        {
            screens.CreateMenu<OutGame_FreeMatchTop>();
            await GameHere.Run("tap Button_go", "wait 対戦相手をさがしています");
            // The player has agreed already, so it is only the other one's missing consent that
            // holds the match back.
            await Delay.Until(static () => RoomNetwork.Client.LocalPlayer.IsReady());
            await GameHere.Run("sleep 1", "gone Button_abort");
        }
        // The button to stop comes back once the player is searching again, which shows that the
        // failed meeting did not end his search.
        await GameHere.Run("wait Button_abort", "sleep 1", "shot free_matching.png");
        using var other = await Meet(rooms, "FREE_1");
        other.Client.LocalPlayer.SetReadyWithApply(true);
        await Begins();
    });

    /// <summary>Its guest comes back to the entrance, from where it is not found any more.</summary>
    [Fact]
    public void A_room_ends_with_its_host() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var host = await Meet(rooms, "GUEST");
        // Entered twice with the same steps: the first time the room is found, the second time it
        // has ended with its host.
        string[] enter = ["tap roomNo", "type guest", "tap Button_enter"];
        screens.CreateMenu<OutGame_FriendMatchTop>();
        await GameHere.Run([.. enter, "wait 対戦相手が準備中です 20"]);
        host.Door.Cut();
        await GameHere.Run(["wait ルーム解散 20", "tap 閉じる", "gone ルーム解散", .. enter, "wait ルームが見つかりませんでした。 20"]);
    });

    [Fact]
    public void A_room_that_is_full_says_so() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var host = await Meet(rooms, "FULL2");
        // A room holds two, so the player comes as the third.
        using var guest = await Meet(rooms, "FULL2");
        screens.CreateMenu<OutGame_FriendMatchTop>();
        await GameHere.Run("tap roomNo", "type full2", "tap Button_enter", "wait このルームは、いま いっぱいです。 20");
    });

    [Fact]
    public void A_room_of_the_list_that_is_full_says_so() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        using var rooms = new RoomsHere();
        using var host = await Meet(rooms, "TEST_1");
        using var guest = await Meet(rooms, "TEST_1");
        screens.CreateMenu<MenuMatch>();
        // The list itself shows 2/2, yet the room can still be tapped and has to answer with the
        // message.
        await GameHere.Run("wait \"TEST_1  2/2\" 20", "tap room1", "wait このルームは、いま いっぱいです。 20", "sleep 0.5", "shot full_room.png");
    });

    /// <summary>
    /// The battle's scene object is the sign that a match has really begun.
    /// </summary>
    private static Task Begins() => Delay.Until(static () => Scenes.Find<MatchPlayOrvelBattleMain>() != null);

    /// <summary>Somebody in a room, with the same party as the player.</summary>
    private static async Task<OtherPlayer> Meet(RoomsHere rooms, string room)
    {
        var other = await OtherPlayer.Join(rooms, "メロンパ");
        // He has to be in the room first, as everything below describes him to those who share it
        // with him.
        await other.Enter(room, MatchEntry.Options);
        var self = other.Client.LocalPlayer;
        self.SetPlayerId(other.Id);
        self.SetUserName("メロンパ");
        self.SetUserTitleID(1);
        self.SetDataApply();
        // The party travels as JSON under the name of its type. It is described from the player's
        // own party, so no second one has to be made up.
        self.SetCustomProperties(new() { [nameof(MatchPlayersDataGuest)] = MessageJson.Write(MatchEntry.DescribeParty()) });
        return other;
    }
}
