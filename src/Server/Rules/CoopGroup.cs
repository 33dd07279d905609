namespace Orvel.Server.Rules;

/// <summary>Up to four players who fight a co-op battle together.</summary>
sealed class CoopGroup(string session, long[] members, long[] fromRoom)
{
    public const int Seats = 4;

    /// <summary>The name of the room in which they meet; only they know it.</summary>
    public string Session => session;

    public long[] Members => members;

    /// <summary>Those of them who have come from a waiting room.</summary>
    public long[] FromRoom => fromRoom;

    /// <summary>That of their battle, once one of them has prepared it.</summary>
    public long LogId { get; set; }
}
