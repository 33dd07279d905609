namespace Orvel.Rooms;

/// <summary>The ways into a room. Whoever still has a seat gets it back on all of them, also in a full or closed room.</summary>
public enum RoomEntry
{
    Create,
    Join,
    JoinOrCreate,

    /// <summary>Only to one's own seat.</summary>
    Return,
}
