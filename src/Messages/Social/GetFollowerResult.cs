namespace Orvel.Messages;

/// <summary>The players who follow this one.</summary>
public sealed record GetFollowerResult(ValueList<Supporter>? list) : Message;
