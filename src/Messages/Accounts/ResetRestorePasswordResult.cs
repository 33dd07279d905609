namespace Orvel.Messages;

/// <summary>The new restore password; it replaces the old one.</summary>
public sealed record ResetRestorePasswordResult(string password) : Message, ICredentials;
