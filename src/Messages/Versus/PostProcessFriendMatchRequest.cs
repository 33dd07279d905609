namespace Orvel.Messages;

/// <summary>Reports that a friend match was played.</summary>
public sealed record PostProcessFriendMatchRequest(long opponent_player_id) : Message;
