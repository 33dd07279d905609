namespace Orvel.Messages;

/// <summary>The master tables of the present content.</summary>
public sealed record MastersResult(ValueList<Master> list) : Message;
