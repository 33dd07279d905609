namespace Orvel.Messages;

/// <summary>The player's own invitation code and its use.</summary>
/// <param name="is_used_invite_code">Whether this player has entered someone else's code.</param>
public sealed record PlayerInvite(
    string invite_code,
    long invite_player_count,
    bool is_used_invite_code) : Message;
