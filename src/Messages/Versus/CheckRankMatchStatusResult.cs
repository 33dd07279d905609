namespace Orvel.Messages;

/// <summary>How the search for an opponent goes.</summary>
/// <param name="status">"OK", "FAIL", else still waiting.</param>
/// <param name="session_id">The room where the players meet.</param>
/// <param name="changed_npc">Nobody came; the computer plays.</param>
public sealed record CheckRankMatchStatusResult(
    string status,
    string? session_id = null,
    string? host = null,
    int? port = null,
    bool changed_npc = false) : Message;
