namespace Orvel.Messages;

/// <summary>Opens the log of a rank match.</summary>
public sealed record PrepareRankMatchRequest(
    string ticket_id,
    long player_id2,
    int formation_no1,
    int formation_no2,
    bool npc) : Message;
