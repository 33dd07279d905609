namespace Orvel.Messages;

/// <summary>The inviter.</summary>
/// <param name="status">1 found, 2 the campaign is over, 3 unknown, 4 the player's own.</param>
public sealed record SearchInviteCodeResult(int status, int player_rank, string? player_name) : Message;
