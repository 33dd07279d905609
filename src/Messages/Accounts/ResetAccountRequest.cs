namespace Orvel.Messages;

/// <summary>Deletes the account.</summary>
public sealed record ResetAccountRequest(string uuid) : Message;
