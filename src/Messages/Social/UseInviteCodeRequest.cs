namespace Orvel.Messages;

/// <summary>Accepts an invitation.</summary>
public sealed record UseInviteCodeRequest(string invite_code) : Message;
