namespace Orvel.Messages;

/// <summary>A new session and what this login brought.</summary>
public sealed record LoginBatchResult(
    string session_token,
    Player player,
    ValueList<LoginBonusItem> bonus,
    ValueList<CommuterPass> commuter_pass) : Message, ICredentials;
