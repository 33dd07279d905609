namespace Orvel.Messages;

/// <summary>Whether the word was right, and what it brought.</summary>
/// <param name="result">1 right, 2 its time is over, 3 unknown, 4 entered before.</param>
public sealed record SecretWordResult(long result, ValueList<Item>? items) : Message;
