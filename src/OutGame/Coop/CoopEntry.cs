using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;

namespace Orvel.OutGame;

/// <summary>What all ways into a battle together share.</summary>
public static class CoopEntry
{
    public const int MAX_PLAYER_COUNT = 4;

    /// <summary>The battle that the room has prepared; everybody in it goes there.</summary>
    public const string LogKey = "CoopBattleLogID";

    /// <summary>Under which the friends in a room look for companions; empty while they do not.</summary>
    public const string TicketKey = "TicketID";

    /// <summary>The event may be over, or the stamina used up, while friends sit together.</summary>
    public const ApiRequestHandling StaysWhenRefused = ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS;

    /// <summary>Nor does a call that is lost end the room.</summary>
    public const ApiRequestHandling StaysInRoom = StaysWhenRefused | ApiRequestHandling.TOGETHER;

    /// <summary>Followed by the number of a seat: the id of the player who has it in the battle.</summary>
    private const string SeatKey = "CoopSeat";

    private const string PartyKey = "FORM", CompleteKey = "pcm", PlaceKey = "CoopPlace";

    public static RoomOptions Options => new() { MaxPlayers = MAX_PLAYER_COUNT };

    /// <summary>Who has come and introduced himself, in the order of the seats: whoever was first stays first, and friends keep the order of their own room.</summary>
    public static RoomPlayer[] Seated => [.. (Room?.Players ?? []).Where(static x => x is { IsInactive: false } && x.GetPlayerId() != 0).OrderBy(static x => x.CustomProperties.Get(PlaceKey, MAX_PLAYER_COUNT))];

    private static PlayerData Player => PlayerDataStore.DataStore;

    private static Room? Room => RoomNetworkManager.Instance.CurrentRoom;

    /// <summary>Tells the room who this player is, and with which party he comes.</summary>
    /// <param name="place">Among the friends with whom he comes from another room; behind them all for somebody alone.</param>
    public static void Introduce(int place = MAX_PLAYER_COUNT)
    {
        var self = RoomNetwork.Client.LocalPlayer;
        MatchEntry.Introduce(self);
        self.SetFormationNO(FormationSet.LastSelectSoloIndex + 1);
        self.SetDataApply();
        self.SetCustomProperties(new() { [PartyKey] = MessageJson.Write(FormationSet.GetLastSavedMyFormation_Coop()), [CompleteKey] = false, [PlaceKey] = place });
    }

    /// <summary>Tells the friends in the waiting room that this player knows with whom they will fight.</summary>
    public static void TellComplete() => RoomNetwork.Client.LocalPlayer.SetCustomProperties(new() { [CompleteKey] = true });

    public static bool IsComplete(RoomPlayer player) => player.CustomProperties.Get<bool>(CompleteKey);

    /// <summary>The party with which a player in the room comes; none as long as he has not told.</summary>
    public static Formation? PartyOf(RoomPlayer player) => PeerMessage.Read<Formation>(player.CustomProperties.Get<byte[]>(PartyKey));

    /// <summary>Somebody comes with him. For an empty party the server would choose others than he shows.</summary>
    public static bool HasParty(RoomPlayer player) => PartyOf(player)?.characters.Any(static x => x != null) == true;

    /// <summary>The others can set off with him.</summary>
    public static bool IsReady(RoomPlayer player) => player.IsReady() && HasParty(player);

    /// <summary>Lets the server prepare the battle for everybody in the room, which then knows its number.</summary>
    /// <param name="room">The players need no ticket, for they sit in this room.</param>
    /// <returns>Why it has not; none when it has.</returns>
    public static async Task<ApiErrorResult?> Prepare(int quest, string ticket, string? room = null)
    {
        PrepareCoopBattleRequestPlayerFormations[] players = [.. Seated.Select(static x => new PrepareCoopBattleRequestPlayerFormations(x.GetPlayerId(), x.GetFormationNO()))];
        var answer = await Endpoints.PrepareCoopBattleApi.SendAsync(new PrepareCoopBattleRequest(quest, ticket, [.. players], room), null, StaysInRoom);
        if (answer.Data is { coop_battle_log_id: var log } && Room is { } current)
            Announce(current, log, players.Select(static x => x.player_id));
        return answer.Error;
    }

    /// <summary>Tells everybody in the room that the battle is prepared, and who has which seat in it.</summary>
    public static void Announce(Room room, long log, IEnumerable<long> players)
    {
        var news = new PropertyTable { [LogKey] = log };
        foreach (var (seat, player) in players.Index())
            news[SeatKey + seat] = player;
        room.SetCustomProperties(news);
    }

    /// <summary>Leads from a room or a search that is over back to the quests. It goes for good, or the next one would be opened in it.</summary>
    /// <param name="tell">Tells there why.</param>
    public static void Leave(ScreenBase ended, int quest, Action tell)
    {
        RoomNetworkManager.Instance.Disconnect();
        if ((OutGame_QuestArea.GetQuestAreaDataFromQuestID(quest) ?? OutGame_QuestArea.GetQuestAreaData(QuestOtherData.GetCoopQuestArea()?.ID ?? 0)) is { } area)
            Manager_MenuAndDialog.Instance.CreateMenu<QuestListCoopPresenter>(list =>
            {
                list.SetData(ToInGame.To(area));
                MenuController.Instance.Remove(ended);
            });
        else
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_Home>();
        Manager_MenuAndDialog.Instance.OnArrival(tell);
    }

    /// <summary>Goes to the battle that the room has prepared; false when it is not to be had, or the room is gone.</summary>
    /// <param name="nextRoom">Where friends meet again afterwards; empty for those who do not know each other.</param>
    /// <param name="host">Who makes that room.</param>
    /// <param name="introduce">Shows who fights together, before the loading view comes.</param>
    public static async Task<bool> Begin(int quest, string nextRoom = "", long host = 0, Func<IReadOnlyList<MultiPlayPlayerFormation>, Task>? introduce = null)
    {
        if (Room?.CustomProperties.Get<long>(LogKey) is not (> 0 and var id)
            || await DefineNetwork.GetCoopBattleLogAsync(id, null, StaysInRoom) is not { quest_log: not null, formation: { } party } log || Room == null)
            return false;
        var battle = new ToInGame(ToInGame.Of(quest)!.parameter.SetupForCoop(id, nextRoom, host, log, [.. Enumerable.Range(0, MAX_PLAYER_COUNT).Select(static x => Room.CustomProperties.Get<long>(SeatKey + x))]));
        if (introduce != null)
            await introduce(battle.parameter.coopSeats);
        if (Room == null)
            return false;
        _ = new KpiCoopQuestTotalPower(id, FormationSet.FormationSlotData.GetFormationTotalPower(party), quest);
        if (FormationSet.FormationSlotData.GetCharacterCardDatas(party).FirstOrDefault(static x => x != null) is { } leader)
            CharacterVoiceManager.Say(leader.voiceId, DefineAudio.VOICE_ID_QUESTSTART_MULTI).Forget(nameof(CoopEntry));
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        await Delay.Until(static () => !FadeManager.Instance.IsFadeIn_Loading);
        battle.GoInGame(DefineScene.CONST_INGAME_COOP);
        return true;
    }
}
