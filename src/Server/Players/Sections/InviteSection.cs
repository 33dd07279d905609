using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's invitations; written when the account is opened.</summary>
sealed class InviteSection
{
    public PlayerInvite player_invite { get; set; } = null!;
}
