namespace Orvel.Messages;

/// <summary>Asks whose account a user id and its restore password open.</summary>
public sealed record RestoreAccountPlayerDataRequest(string uid, string password) : Message;
