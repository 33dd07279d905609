/*
 * Checks that the first thing others in a room see of the player is already complete and belongs
 * to this room. Play leaves stale properties behind from another room, so that any leftover shows.
 * Each test has another player watch through FirstSight, leads the game into the room by taps, and
 * compares the first snapshot with what the player should bring.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.Play.Tests;

/// <summary>What those who wait in a room see of a player in the moment in which he comes.</summary>
public sealed class ArrivalTests
{
    private const int LastFormation = 9;
    private const string PartyInCoop = "FORM", PartyInMatch = nameof(MatchPlayersDataGuest);

    private static readonly string[] SearchMatch = ["tap Button_rank", "tap Button_go"], SearchBoss = ["tap Button_solo", "sleep 1", "tap くもの上のモクモクジラ", "tap Button_sortie"];

    [Fact]
    public void In_a_rank_match() => Play(static async rooms =>
    {
        using var rival = await Rival.Join(rooms);
        // Watches from before the search, so that the first meeting cannot be missed.
        var seen = new FirstSight(rival);
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run(SearchMatch);
        await rival.Search();
        await rival.Enter();
        // Formation 1 is expected; a 9 would be left over from the last room.
        Assert.Equal(1, (await seen.Take()).Get<int>(PlayerPropertiesExtends.CONST_FORMATION_NO));
    });

    /// <summary>
    /// The second code is typed in small letters and still has to lead to the room ARRIV.
    /// </summary>
    [Theory]
    [InlineData("FREE_1", new[] { "tap Button_free", "tap Button_go" })]
    [InlineData("ARRIV", new[] { "tap Button_friend", "tap roomNo", "type arriv", "tap Button_enter" })]
    public void In_a_match_without_points(string room, string[] way) => Play(async rooms =>
    {
        using var other = await OtherPlayer.Join(rooms, "メロンパ");
        var seen = new FirstSight(other);
        // The other one enters first, so that the player comes to somebody who waits.
        await other.Enter(room, MatchEntry.Options);
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchTop>();
        await GameHere.Run(way);
        Assert.Equal(MessageJson.Write(MatchEntry.DescribeParty()), (await seen.Take()).Get<byte[]>(PartyInMatch));
    });

    [Fact]
    public void In_a_search_for_companions() => Play(static async rooms =>
    {
        using var master = await Companion.Join(rooms);
        var seen = new FirstSight(master);
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(501)!);
        await GameHere.Run(SearchBoss);
        await master.BeginSearch();
        // Find answers the name of the group's room; Lead enters it, waits for company and becomes
        // the master client.
        await master.Lead(await master.Find());
        var arrival = await seen.Take();
        Assert.Equal(1, arrival.Get<int>(PlayerPropertiesExtends.CONST_FORMATION_NO));
        Assert.Equal(MessageJson.Write(FormationSet.GetLastSavedMyFormation_Coop()), arrival.Get<byte[]>(PartyInCoop));
    });

    /// <summary>The player has just been in another room, with another party.</summary>
    private static void Play(Func<RoomsHere, Task> steps) => ScreenHere.Play(static _ => { }, async _ =>
    {
        using var rooms = new RoomsHere();
        await RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false);
        await RoomTaskerNetwork.JoinOrCreateRoomAsync("the last one", new RoomOptions());
        var self = RoomNetwork.Client.LocalPlayer;
        // Everything set from here on is wrong for the next room: formation 9, both flags true,
        // and parties of no bytes.
        self.SetFormationNO(LastFormation);
        self.SetMatch(true);
        self.SetReadyWithApply(true);
        self.SetCustomProperties(new() { [PartyInCoop] = Array.Empty<byte>(), [PartyInMatch] = Array.Empty<byte>() });
        await steps(rooms);
    });

    private sealed class FirstSight : IRoomCallbacks
    {
        private readonly RoomClient _client;
        private PropertyTable? _seen;

        /// <summary>
        /// Registers for the callbacks at once, so it has to be created before the two can meet.
        /// </summary>
        public FirstSight(OtherPlayer other) => (_client = other.Client).Add(this);

        /// <summary>Who he is, and that he is not ready yet, is the same everywhere.</summary>
        public async Task<PropertyTable> Take()
        {
            await Delay.Until(() => _seen != null);
            Assert.Equal(PlayerDataStore.DataStore.Player.name, _seen!.Get(PlayerPropertiesExtends.CONST_USER_NAME, ""));
            Assert.False(_seen.Get<bool>(PlayerPropertiesExtends.CONST_IS_READY) || _seen.Get<bool>(PlayerPropertiesExtends.CONST_IS_MATCH));
            return _seen;
        }

        /// <summary>
        /// Serves the case in which the player is in the room before the watcher.
        /// </summary>
        void IRoomCallbacks.OnJoinedRoom() => Look();

        /// <summary>
        /// Serves the case in which the watcher is there first.
        /// </summary>
        void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => Look();

        /// <summary>
        /// Keeps only the first sight, as a copy, so that properties which arrive later cannot mend
        /// it. While nobody else is in the room the result is null, and the next callback looks
        /// again.
        /// </summary>
        private void Look() => _seen ??= _client.CurrentRoom!.Players.FirstOrDefault(static x => !x.IsLocal)?.CustomProperties.Copy();
    }
}
