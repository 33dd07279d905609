namespace Orvel.Server.Rules;

/// <summary>One search for a rank match.</summary>
sealed class RankTicket(string id, long player, long begunAt)
{
    public string Id => id;

    public long Player => player;

    public long BegunAt => begunAt;

    /// <summary>When the player last wanted to know how it goes.</summary>
    public long AskedAt { get; set; }

    /// <summary>The name of the room in which the two meet; only they know it.</summary>
    public string? Session { get; set; }

    public long Opponent { get; set; }

    public bool IsAgainstComputer { get; set; }
}
