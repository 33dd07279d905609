namespace Orvel.Messages;

/// <summary>The secret key of the new account.</summary>
public sealed record RegisterAccountResult(string authkey) : Message, ICredentials;
