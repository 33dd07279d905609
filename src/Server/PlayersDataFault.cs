namespace Orvel.Server;

/// <summary>What is wrong with the file of the players' data.</summary>
public enum PlayersDataFault
{
    /// <summary>It cannot be opened or written; what it holds may be sound.</summary>
    Closed,

    Damaged,

    /// <summary>A newer version of the game has written it.</summary>
    Newer,
}
