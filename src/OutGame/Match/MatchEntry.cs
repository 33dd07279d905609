using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Rooms;
using RoomTasker;
using Parameter = Orvel.OutGame.SettingParameter.FromOutGameParamator;

namespace Orvel.OutGame;

/// <summary>What all ways into a match share.</summary>
public static class MatchEntry
{
    public const int CONST_MAX_PLAYERS = 2;

    /// <summary>The seat of a player who is lost in the battle is kept so long, in milliseconds.</summary>
    private const int PLAYER_TTL = 25000;

    private static PlayerData Player => PlayerDataStore.DataStore;

    public static RoomOptions Options => new() { MaxPlayers = CONST_MAX_PLAYERS, PlayerTtl = 0 };

    public static bool IsComplete(FormationSet.FormationSetData party) => party.user_characterIDs.All(Player.Charas.ContainsKey);

    public static void WarnOfParty() => Manager_MenuAndDialog.Instance.DummyDialog("対戦パーティ", "仲間が、6人そろっていません。\n編成してから、もう一度どうぞ。");

    /// <summary>Why a friend's room lets nobody in. It is closed while its players fight.</summary>
    /// <param name="notFound">For a code that leads nowhere.</param>
    public static string ExplainRefusal(JoinRoomError refusal, string notFound) =>
        refusal.StatusCode is RoomRefusal.Full or RoomRefusal.Closed ? "このルームは、いま いっぱいです。\nしばらくしてから、もう一度どうぞ。" : notFound;

    /// <summary>Something has gone wrong on the way into a room; the player has enough of it, or tries again.</summary>
    public static async Task<bool> AskWhetherToGoOn(string whatHappened) =>
        await Manager_MenuAndDialog.Instance.Ask(DefineTexts.NETWORK_ERROR_TITLE, whatHappened + "\nもう一度ためしますか？", "やめる", "もう一度") == 1;

    /// <summary>This player's place in the ranking. Only the server knows who else plays.</summary>
    public static async Task<int> FindPlace() => (await DefineNetwork.GetOtherPlayerAsync(Player.Player.player_key)).player?.rankmatch_rank ?? 0;

    /// <summary>This player with a party.</summary>
    public static MatchSide Own(Formation party, IEnumerable<PlayerCrystal>? crystals) => new(
        Player.Player.id, Player.Player.name, Player.Player.player_badge_master_id, Player.RankMatch?.point ?? 0, party, CrystalBuffModel.CreateModels(crystals));

    /// <summary>Somebody else in the room.</summary>
    public static MatchSide Of(RoomPlayer player, Formation party, IEnumerable<PlayerCrystal>? crystals) => new(
        player.GetPlayerId(), player.GetUserName(), player.GetUserTitleID(), player.GetUserMatchRankPoint(), party, CrystalBuffModel.CreateModels(crystals), player.GetPlayerKey());

    /// <summary>A new line to the rooms. Whoever is in the next one reads at once who comes.</summary>
    /// <exception cref="RoomTaskerError">There is none.</exception>
    public static async Task Connect(CancellationToken stop = default)
    {
        await RoomTaskerNetwork.DisconnectAsync();
        IntroduceAnew();
        try { await Open(); }
        catch (ConnectionError error) when (error.DisconnectCause != DisconnectCause.Asked)
        {
            await DefineNetwork.LearnWhatIsMissing(); // only the server can say that the account was opened elsewhere
            await Open();
        }

        Task Open() => RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false, stop);
    }

    /// <summary>Before a room is entered: nothing of the last one is left, which those who wait there would take for true.</summary>
    public static void IntroduceAnew()
    {
        var self = RoomNetwork.Client.LocalPlayer;
        self.ClearCustomProperties();
        Introduce(self);
        self.SetReady(false);
        self.SetDataApply();
    }

    /// <summary>Tells the others in the room who this player is; call <see cref="PlayerPropertiesExtends.SetDataApply"/> afterwards.</summary>
    public static void Introduce(RoomPlayer player)
    {
        player.SetPlayerId(Player.Player.id);
        player.SetPlayerKey(Player.Player.player_key);
        player.SetUserName(Player.Player.name);
        player.SetUserTitleID(Player.Player.player_badge_master_id);
        player.SetUserMatchRankPoint(Player.RankMatch?.point ?? 0);
    }

    /// <summary>Friends change their party, and come back.</summary>
    public static void EditParty() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchFormationUI>(static x => x.SetData(SettingParameter.MatchType.Friend, x.BackKey));

    /// <summary>Waits in the room until somebody is there.</summary>
    /// <param name="seconds">None to wait as long as the player likes.</param>
    /// <returns>Begins a match with him that counts for nothing. None when nobody has come, or the room is lost.</returns>
    public static async Task<Action?> MeetAnybody(double? seconds, CancellationToken stop)
    {
        var client = RoomNetwork.Client;
        RoomPlayer? other = null;
        MatchPlayersDataGuest? party = null;
        if (await PeerWait.Until(HasCome, seconds, areOthersGone: static () => false, stop) != PeerWaitEnd.Done)
            return null;
        if (client.IsMasterClient)
            client.CurrentRoom!.IsOpen = false;
        return () => BeginFriendMatch(DescribeParty(), other!, party!, client.LocalPlayer.ActorNumber < other!.ActorNumber, isPrivate: false);

        bool HasCome() => (other = FindCompany()) != null && (party = PartyOf(other)) != null;
    }

    /// <summary>Somebody in the room who has introduced himself.</summary>
    public static RoomPlayer? FindCompany() => RoomNetwork.Client.CurrentRoom?.Players.FirstOrDefault(static x => x is { IsLocal: false, IsInactive: false } && x.GetPlayerId() != 0);

    /// <summary>Tells the others with which party this player comes.</summary>
    public static void ShareParty() => MatchingNetworkManager.DataShare_Send(DescribeParty());

    /// <summary>With which party somebody else comes. None before he has told it, and where somebody is missing: a duel is fought by six.</summary>
    public static MatchPlayersDataGuest? PartyOf(RoomPlayer player) =>
        MatchingNetworkManager.DataShare_Receive<MatchPlayersDataGuest>(player) is { } told && told.formation.characters.Count(static x => x != null) == Limits.PartyMembers ? told : null;

    /// <summary>What a friend learns of one's own party. Among friends all fight at the same level.</summary>
    public static MatchPlayersDataGuest DescribeParty() => new(FormationSet.GetLastSavedMyFormation_FreeMatch(), [.. Player.PlayerCrystals.Values]);

    /// <summary>A match that counts for nothing.</summary>
    /// <param name="isFirst">This is the match's player 1.</param>
    /// <param name="isPrivate">Both go back to the room afterwards.</param>
    public static void BeginFriendMatch(MatchPlayersDataGuest own, RoomPlayer friend, MatchPlayersDataGuest party, bool isFirst, bool isPrivate) => Begin(new()
    {
        matchType = SettingParameter.MatchType.Friend,
        matchMyself = Own(own.formation, own.crystalList),
        matchOpponent = Of(friend, party.formation, party.crystalList),
        isInitialHost = isFirst,
        isPrivateRoom = isPrivate,
    });

    /// <summary>Shows both sides, then opens the battle.</summary>
    public static void Begin(Parameter match) => Show(match).Forget(nameof(MatchEntry));

    private static async Task Show(Parameter match)
    {
        await DownLoadSystems.Instance.intCharacterDownloadTask(match.matchOpponent!.Graphics);
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchStart>(x => x.SetData(match.matchMyself!, match.matchOpponent, () =>
        {
            RoomNetwork.Client.CurrentRoom?.PlayerTtl = PLAYER_TTL;
            new ToInGame(match with { questMainPlayerKey = Player.Player.player_key }).GoInGame(DefineScene.CONST_INGAME_MATCH);
        }));
    }
}
