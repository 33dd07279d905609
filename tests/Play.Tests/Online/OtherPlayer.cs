using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.Rooms;
using Orvel.Server.Players;
using Orvel.Server.Tests;

namespace Orvel.Play.Tests;

/// <summary>
/// Somebody else on the server and in its rooms: a plain client without a game, which does what the test does with it, in frames of the
/// game under test.
/// </summary>
internal class OtherPlayer : IDisposable
{
    private readonly TestPlayer _account;

    protected OtherPlayer(RoomsHere rooms, TestPlayer account)
    {
        (Rooms, _account) = (rooms, account);
        Door = rooms.DoorFor(() => account.Id);
        FrameLoop.WriteNetwork += Frame;
    }

    public RoomsHere Rooms { get; }

    public long Id => _account.Id;

    public RoomClient Client { get; } = new(Clock.Wall);

    public RoomsHere.Door Door { get; }

    /// <summary>Its program stands still: it reads and writes nothing.</summary>
    public bool IsFrozen { get; set; }

    public static async Task<OtherPlayer> Join(RoomsHere rooms, string name) => new(rooms, await LogIn(name));

    public async Task<TResult> Send<TRequest, TResult>(Endpoint<TRequest, TResult> endpoint, TRequest request)
        where TRequest : Message
        where TResult : Message
    {
        using var work = OutsideWork.Begin();
        return await _account.Send(endpoint, request);
    }

    /// <summary>Looks at the account, or changes it.</summary>
    public void Arrange(Action<Account> work) => ScreenHere.Players.Transact(transaction => work(transaction.Open(Id)));

    /// <summary>Enters a room, or makes it.</summary>
    public async Task Enter(string room, RoomOptions options)
    {
        Client.Connect(Door);
        await Delay.Until(() => Client.IsConnectedAndReady);
        Client.JoinOrCreateRoom(room, options);
        await Delay.Until(() => Client.InRoom);
    }

    public void Dispose()
    {
        FrameLoop.WriteNetwork -= Frame;
        Client.Disconnect();
        _account.Dispose();
    }

    protected static async Task<TestPlayer> LogIn(string name)
    {
        using var work = OutsideWork.Begin();
        var account = await TestPlayer.Join(ScreenHere.Address, new GameTime(), name);
        await account.State();
        return account;
    }

    /// <summary>What it does in each frame.</summary>
    protected virtual void Act()
    {
    }

    private void Frame()
    {
        if (IsFrozen)
            return;
        Client.Dispatch();
        Act();
        Client.Write();
    }
}
