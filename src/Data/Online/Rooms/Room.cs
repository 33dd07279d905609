using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>The room in which a client is.</summary>
public sealed class Room
{
    private readonly RoomClient _client;
    private readonly SharedTable _table = new();
    private readonly List<RoomPlayer> _players = [];
    private readonly RoomOptions _options;

    internal Room(RoomClient client, RoomEntered entered)
    {
        (_client, Name, _options) = (client, entered.Name, entered.Options);
        _table.Replace(entered.Options.CustomProperties);
        foreach (var state in entered.Players)
            Seat(state).IsMasterClient = false;
        MasterClient = GetPlayer(entered.Master)!;
        MasterClient.IsMasterClient = true;
    }

    public string Name { get; }

    public int MaxPlayers => _options.MaxPlayers;

    public bool IsVisible => _options.IsVisible;

    /// <summary>In the order of their actor numbers, with those who are lost and may come back.</summary>
    public IReadOnlyList<RoomPlayer> Players => _players;

    public int PlayerCount => _players.Count;

    public RoomPlayer MasterClient { get; private set; }

    /// <summary>As this client knows them; changes here reach nobody.</summary>
    public PropertyTable CustomProperties => _table.Values;

    /// <summary>Whether others may come in. Only the master client changes it.</summary>
    public bool IsOpen
    {
        get => _options.IsOpen;
        set => Change(value, PlayerTtl);
    }

    /// <summary>For how many milliseconds the seats of lost players are kept.</summary>
    public int PlayerTtl
    {
        get => _options.PlayerTtl;
        set => Change(IsOpen, value);
    }

    /// <summary>Writes properties for everybody in the room.</summary>
    public bool SetCustomProperties(PropertyTable changes) => _client.Write(_table, 0, changes);

    public RoomPlayer? GetPlayer(int actorNumber) => _players.Find(x => x.ActorNumber == actorNumber);

    internal void Receive(PropertiesChanged change, bool isOwn) => _table.Receive(change.Changes, isOwn);

    internal void Receive(RoomChanged change) => (_options.IsOpen, _options.PlayerTtl) = (change.IsOpen, change.PlayerTtl);

    /// <summary>A new player, or one who comes back.</summary>
    internal RoomPlayer Seat(PlayerState state)
    {
        var player = GetPlayer(state.Actor) ?? Add(state.Actor);
        player.Take(state);
        return player;
    }

    /// <summary>Gives the role away; the mark of the old master client is left to the caller. False if nothing changes.</summary>
    internal bool Follow(int master)
    {
        if (MasterClient.ActorNumber == master || GetPlayer(master) is not { } next)
            return false;
        MasterClient = next;
        next.IsMasterClient = true;
        return true;
    }

    /// <summary>Answers who has gone, with the mark of the master client if that was his.</summary>
    internal RoomPlayer? Remove(PlayerLeft left)
    {
        var player = GetPlayer(left.Actor);
        if (player == null)
            return null;
        player.IsInactive = true;
        if (!left.KeepsSeat)
            _players.Remove(player);
        return player;
    }

    private RoomPlayer Add(int actor)
    {
        var player = actor == _client.LocalPlayer.ActorNumber ? _client.LocalPlayer : new RoomPlayer(_client, actor);
        _players.Add(player);
        _players.Sort(static (a, b) => a.ActorNumber.CompareTo(b.ActorNumber));
        return player;
    }

    private void Change(bool isOpen, int playerTtl)
    {
        var change = new RoomChanged(isOpen, playerTtl);
        Receive(change);
        _client.Send(change);
    }
}
