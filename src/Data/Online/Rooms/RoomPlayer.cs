using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>A player as the others in the room see it.</summary>
public sealed class RoomPlayer : IEquatable<RoomPlayer>
{
    private string _nickName = "";

    internal RoomPlayer(RoomClient client, int actorNumber) => (Client, ActorNumber) = (client, actorNumber);

    public RoomClient Client { get; }

    /// <summary>Counted from 1 in the order of coming, and never given to anybody else; -1 before the first room.</summary>
    public int ActorNumber { get; internal set; }

    /// <summary>Only one's own can be set.</summary>
    public string NickName
    {
        get => _nickName;
        set
        {
            _nickName = value;
            if (IsLocal)
                Client.Send(new PlayerRenamed(ActorNumber, value));
        }
    }

    /// <summary>As this client knows them; changes here reach nobody.</summary>
    public PropertyTable CustomProperties => Table.Values;

    /// <summary>The player is lost, but may still come back.</summary>
    public bool IsInactive { get; internal set; }

    /// <summary>The one who decides what somebody must. Who goes keeps this mark while the others hear of it.</summary>
    public bool IsMasterClient { get; internal set; }

    public bool IsLocal => this == Client.LocalPlayer;

    internal SharedTable Table { get; } = new();

    /// <summary>Writes properties for everybody. Outside a room they wait for the next one.</summary>
    /// <returns>Whether others will hear of it now.</returns>
    public bool SetCustomProperties(PropertyTable changes) => Client.Write(Table, ActorNumber, changes);

    public bool Equals(RoomPlayer? other) => other?.ActorNumber == ActorNumber;

    public override bool Equals(object? obj) => Equals(obj as RoomPlayer);

    public override int GetHashCode() => ActorNumber;

    public static bool operator ==(RoomPlayer? one, RoomPlayer? other) => one?.ActorNumber == other?.ActorNumber;

    public static bool operator !=(RoomPlayer? one, RoomPlayer? other) => !(one == other);

    public override string ToString() => $"{NickName} ({ActorNumber})";

    internal void Rename(string nickName) => _nickName = nickName;

    internal void Take(PlayerState state)
    {
        (_nickName, IsInactive) = (state.NickName, state.IsInactive);
        Table.Replace(state.Properties);
    }
}
