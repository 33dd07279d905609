namespace Orvel.Messages;

/// <summary>The account's new secret key; the old one no longer logs in.</summary>
public sealed record RestoreResult(string uuid, string name, int rank, long last_login_at) : Message, ICredentials;
