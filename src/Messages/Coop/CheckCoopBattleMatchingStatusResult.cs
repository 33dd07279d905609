namespace Orvel.Messages;

/// <summary>How the search goes; the rest is set once the group is found.</summary>
/// <param name="status">"WAIT", "OK" or "FAIL".</param>
/// <param name="session_id">The room where the group meets.</param>
public sealed record CheckCoopBattleMatchingStatusResult(
    string status,
    string? session_id = null,
    string? host = null,
    int? port = null,
    ValueList<long>? player_ids = null) : Message;
