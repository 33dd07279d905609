namespace Orvel.Messages;

/// <summary>Logs the account in.</summary>
/// <param name="player_key">The account's secret key, not the public key of the same name in Player.</param>
public sealed record LoginBatchRequest(string player_key, int request_time = 0) : Message;
