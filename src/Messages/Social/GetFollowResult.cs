namespace Orvel.Messages;

/// <summary>The players followed.</summary>
public sealed record GetFollowResult(ValueList<Supporter>? list) : Message;
