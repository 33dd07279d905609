namespace Orvel.Server.Rules;

/// <summary>One search for a co-op battle, by a player alone or by friends who share a waiting room.</summary>
sealed class CoopTicket(string id, int quest, long[] members, bool isFromRoom, long begunAt)
{
    public string Id => id;

    public int Quest => quest;

    /// <summary>Who has asked for it comes first.</summary>
    public long[] Members => members;

    /// <summary>They have met in a waiting room.</summary>
    public bool IsFromRoom => isFromRoom;

    public long BegunAt { get; } = begunAt;

    /// <summary>When one of them last wanted to know how it goes.</summary>
    public long AskedAt { get; set; } = begunAt;

    /// <summary>With whom it has brought them together.</summary>
    public CoopGroup? Group { get; set; }
}
