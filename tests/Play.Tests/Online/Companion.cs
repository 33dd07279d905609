using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Rooms;
using Orvel.Server.Tests;
using Room = Orvel.Game.Room;

namespace Orvel.Play.Tests;

/// <summary>Somebody with whom the game under test fights a boss. He does only what the test does with him.</summary>
internal sealed class Companion : OtherPlayer
{
    public const int Quest = 15000010;

    private string _ticket = "";

    private Companion(RoomsHere rooms, TestPlayer account) : base(rooms, account)
    {
    }

    public Room Room => Client.CurrentRoom!;

    private static SettingParameter.FromOutGameParamator Battle => Scenes.Find<CoopOrvelBattleMain>()!.Settings;

    private int Seat => Battle.coopSeats.ToList().FindIndex(x => x.multi_play_player!.player_id == Id);

    public static async Task<Companion> Join(RoomsHere rooms) => new(rooms, await LogIn(Hoarder.Name));

    /// <summary>Opens a room for friends.</summary>
    public Task Host(string code)
    {
        Introduce();
        return Enter($"COOP_{code}", CoopEntry.Options with { CustomProperties = new() { ["CoopQuestID"] = Quest, ["wuid"] = Id, ["nri"] = "NEXTR" } });
    }

    /// <summary>Enters the room of a group as its master client, whoever was there before. The others still wait for him to introduce himself.</summary>
    public async Task Lead(string session)
    {
        await Enter(session, CoopEntry.Options);
        await Delay.Until(() => Client.HasCompany);
        await Lead();
    }

    /// <summary>Becomes the master client.</summary>
    public Task Lead()
    {
        Client.SetMasterClient(Client.LocalPlayer);
        return Delay.Until(() => Client.IsMasterClient);
    }

    public void Introduce()
    {
        Client.LocalPlayer.SetPlayerId(Id);
        Arrange(account => Client.LocalPlayer.SetPlayerKey(account.Player.player_key));
        Client.LocalPlayer.SetUserName(Hoarder.Name);
        Client.LocalPlayer.SetFormationNO(1);
        Client.LocalPlayer.SetReadyWithApply(true);
        Bring(FormationSet.GetLastSavedMyFormation_Coop());
    }

    public void Bring(Formation party) => Client.LocalPlayer.SetCustomProperties(new() { ["FORM"] = MessageJson.Write(party) });

    /// <summary>Begins to look for companions, for himself and all who are in his room.</summary>
    public async Task BeginSearch()
    {
        long[] friends = Client.InRoom ? [.. Room.Players.Where(static x => !x.IsLocal).Select(static x => x.GetPlayerId())] : [];
        _ticket = (await Send(Endpoints.RequestCoopBattleMatchingApi, new(Quest, [.. friends], Client.CurrentRoom?.Name))).ticket_id;
        Client.CurrentRoom?.SetCustomProperties(new() { [CoopEntry.TicketKey] = _ticket });
    }

    /// <summary>Asks until the group is found, and answers the name of its room.</summary>
    public async Task<string> Find()
    {
        for (; ; await Delay.RealSeconds(0.5))
            if ((await Send(Endpoints.CheckCoopBattleMatchingStatusApi, new(_ticket))).session_id is { } session)
                return session;
    }

    /// <summary>Lets the server prepare the battle for all in the room, who do not know of it yet.</summary>
    public async Task<long> Prepare() => (await Send(Endpoints.PrepareCoopBattleApi,
        new(Quest, _ticket, [.. Room.Players.Select(static x => new PrepareCoopBattleRequestPlayerFormations(x.GetPlayerId(), x.GetFormationNO()))]))).coop_battle_log_id;

    public void Publish(long log) => CoopEntry.Announce(Room, log, Room.Players.Select(static x => x.GetPlayerId()));

    /// <summary>Tells the others in the battle something about his seat.</summary>
    public void Tell(string key, object value) => Room.SetCustomProperties(new() { [CoopPlayerData.KeyOf(key, Seat)] = value });

    /// <summary>As the master client, who fills the gauge.</summary>
    public void CallForFever() => Room.SetCustomProperties(new() { ["KEY_FEVER_AMOUNT"] = CoopFeverConditionManager.MAX_FEVER_AMOUNT, ["KEY_FEVER_CALL"] = Seat });

    /// <summary>As the master client, who has counted all that fills the gauge.</summary>
    public void MeetAllConditions(int amount)
    {
        var news = new PropertyTable { ["KEY_FEVER_AMOUNT"] = amount };
        foreach (var condition in MasterDataStore.Instance.FindCoopBattleFeverGaugeConditionsByGroupId(MasterDataStore.Instance.FindCoopBattleFeverByQuestId(Quest)!.gauge_condition_group_id))
            news[$"KEY_CONDITION_MET{condition.ID}"] = true;
        Room.SetCustomProperties(news);
    }

    /// <summary>Tells the server of the victory, as the game under test sees it too.</summary>
    public Task Report() => Send(Endpoints.PostProcessCoopBattleApi, new(
        Battle.coopBattleLogID, 60000, true, 0, [.. Scenes.Find<CoopOrvelBattleMain>()!.PlayerDataList.Select(static x => x.CreateCoopBattleInGameLog())]));

    public Task<GetPlayerResult> State() => Send(Endpoints.GetPlayerApi, GetPlayerRequest.CreateAll());

    /// <summary>What the battle has brought him.</summary>
    public async Task<GetCoopBattleLogResult> Log() => await Send(Endpoints.GetCoopBattleLogApi, new(Battle.coopBattleLogID));
}
