namespace Orvel.Messages;

/// <summary>Enters a secret word.</summary>
public sealed record SecretWordRequest(string secret_word) : Message;
