namespace Orvel.Rooms;

/// <summary>A player's place in a room. It can outlast the line to the player for a while.</summary>
sealed class Seat(HallRoom room, int actor, string key, PlayerIdentity? player)
{
    public HallRoom Room { get; } = room;

    /// <summary>Counted from 1 and never given away again.</summary>
    public int Actor { get; } = actor;

    /// <summary>That of the client to whom the seat belongs.</summary>
    public string Key { get; } = key;

    public string NickName { get; set; } = "";

    public PropertyTable Properties { get; } = [];

    /// <summary>None while the player is lost.</summary>
    public Guest? Guest { get; set; }

    public TimeSpan LostAt { get; set; }

    public PlayerState State => new(Actor, NickName, Guest == null, Properties.Copy());

    /// <summary>Whoever writes about this player, also he himself.</summary>
    public void Write(PropertyTable changes)
    {
        player?.Correct(changes);
        Properties.Merge(changes);
    }
}
