namespace Orvel.Messages;

/// <summary>Moves the account to this device.</summary>
public sealed record RestoreAccountRequest(string uid, string password) : Message;
