using MessagePack;

namespace Orvel.Rooms;

/// <summary>How a room is made.</summary>
[MessagePackObject]
public sealed record RoomOptions
{
    /// <summary>Lost players whose seats are kept count too.</summary>
    [Key(0)]
    public int MaxPlayers { get; set; } = 4;

    /// <summary>For how many milliseconds the seat of a lost player is kept.</summary>
    [Key(1)]
    public int PlayerTtl { get; set; }

    [Key(2)]
    public bool IsOpen { get; set; } = true;

    /// <summary>Whether the lobby lists the room.</summary>
    [Key(3)]
    public bool IsVisible { get; set; } = true;

    [Key(4)]
    public PropertyTable CustomProperties { get; set; } = [];

    /// <summary>The properties that the lobby shows with the room.</summary>
    [Key(5)]
    public string[] LobbyKeys { get; set; } = [];
}
