namespace Orvel.Game;

/// <summary>Where a client finds rooms: a server, or a hall in this very program.</summary>
public interface IRoomServer
{
    /// <summary>The clock by which a client follows the time of the rooms.</summary>
    TimeProvider Time { get; }

    /// <summary>Games elsewhere are there too, so this one must not run ahead of them or stand still.</summary>
    bool KeepsPaceOfWall { get; }

    /// <summary>Begins to connect; whatever comes of it goes into the inbox.</summary>
    IRoomLine Open(string clientKey, RoomInbox inbox);
}
