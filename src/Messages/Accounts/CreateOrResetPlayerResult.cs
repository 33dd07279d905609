namespace Orvel.Messages;

/// <summary>Answers CreateOrResetPlayerRequest.</summary>
public sealed record CreateOrResetPlayerResult(
    string api_key,
    string player_key,
    long shard_id,
    long pl_id) : Message;
