namespace Orvel.Messages;

/// <summary>The invitations accepted since the last visit to the home screen, and what they brought.</summary>
public sealed record HomeInviteResult(
    long receive_invite_player_count,
    ValueList<Item>? items = null) : Message;
