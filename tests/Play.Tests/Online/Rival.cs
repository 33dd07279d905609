using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Tests;

namespace Orvel.Play.Tests;

/// <summary>The other side of a rank match. It tells the game whatever a test wants it to.</summary>
internal sealed class Rival : OtherPlayer
{
    private const string LogKey = "MLOG";
    private const int Seed = 7;

    private string _ticket = "", _session = "";
    private long _match;
    private int _object;

    private Rival(RoomsHere rooms, TestPlayer account) : base(rooms, account) => Client.ObjectRead += tick => Line.Read(tick.Values);

    public SyncChannel Line { get; } = new();

    /// <summary>All that the game's side has told.</summary>
    public List<MatchRecord> Heard { get; } = [];

    public static async Task<Rival> Join(RoomsHere rooms) => new(rooms, await LogIn("ライバル"));

    /// <summary>Asks for an opponent until the server has brought the two together.</summary>
    public async Task Search()
    {
        _ticket = (await Send(Endpoints.RequestRankMatchApi, new())).ticket_id;
        do
        {
            await Delay.RealSeconds(0.5);
            _session = (await Send(Endpoints.CheckRankMatchStatusApi, new(_ticket))).session_id ?? "";
        }
        while (_session == "");
    }

    public Task Enter() => Enter(_session, MatchEntry.Options);

    /// <summary>The whole way into a battle.</summary>
    /// <param name="isGameFirst">The game enters the room first, so that it prepares the match.</param>
    public async Task Meet(bool isGameFirst)
    {
        await Search();
        if (isGameFirst)
            await Delay.Until(static () => RoomNetwork.Client.InRoom);
        await Enter();
        Introduce();
        await Delay.Until(() => Client.HasCompany);
        if (!isGameFirst)
            await Prepare();
        Agree();
    }

    /// <summary>Tells the game who is there.</summary>
    public void Introduce(int formation = 1)
    {
        Client.LocalPlayer.SetPlayerId(Id);
        Client.LocalPlayer.SetUserName("ライバル");
        Client.LocalPlayer.SetUserTitleID(1);
        Client.LocalPlayer.SetFormationNO(formation);
        Client.LocalPlayer.SetDataApply();
    }

    /// <summary>Lets the server prepare the match, as the first of the two does.</summary>
    public async Task Prepare()
    {
        var opponent = Client.CurrentRoom!.Players.First(static x => !x.IsLocal);
        _match = (await Send(Endpoints.PrepareRankMatchApi, new(_ticket, opponent.GetPlayerId(), 1, opponent.GetFormationNO(), npc: false))).rank_match_log_id;
        Client.CurrentRoom.SetCustomProperties(new() { [LogKey] = _match });
    }

    /// <summary>Is ready for the battle.</summary>
    public void Agree() => Client.LocalPlayer.SetReadyWithApply(true);

    /// <summary>Its battle has loaded.</summary>
    public void Begin()
    {
        _object = Client.MakeObject(nameof(NetworkObject))!.Id;
        Line.Send(new ShareGameData_PlayerInfo(Seed));
    }

    public void Strike(int damage) => Line.Send(new MatchPlayAttackData(damage, 0, isGoalTurn: false, isSkill: false, gimmickEffect_id: 0));

    /// <param name="time">In the time of the rooms.</param>
    public void Fall(int time)
    {
        Line.Send(new ShareGameData_MatchPlayGameOverData(time, isGiveup: false, 0));
        Line.Send(new ShareGameData_History([]));
    }

    /// <summary>Falls while the game's line is broken.</summary>
    public void LeaveFarewell() => MatchFarewell.Leave(Seed, new(Client.ServerTimestamp, isGiveup: false, 0), new([]), Client.CurrentRoom);

    /// <summary>Tells the server who has won the match that it has prepared as player 1.</summary>
    public Task Report(int winner) => Send(Endpoints.PostProcessRankMatchApi, new(_match, winner, 1, 1, []));

    public async Task<int> Points() => (await Send(Endpoints.GetPlayerApi, GetPlayerRequest.CreateAll())).player_rank_match!.point;

    public Task Hears<T>() where T : MatchRecord => Delay.Until(() => Heard.OfType<T>().Any());

    protected override void Act()
    {
        while (Line.TryTake(out var record))
            Heard.Add(record!);
        if (_object != 0 && Client.HasCompany)
            Client.Tick(_object, Line.Write());
    }
}
