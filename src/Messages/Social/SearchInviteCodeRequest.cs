namespace Orvel.Messages;

/// <summary>Asks whose invitation code this is.</summary>
public sealed record SearchInviteCodeRequest(string invite_code) : Message;
