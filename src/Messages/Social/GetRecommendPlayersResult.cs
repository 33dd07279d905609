namespace Orvel.Messages;

/// <summary>Players the server recommends.</summary>
public sealed record GetRecommendPlayersResult(ValueList<Supporter>? supports) : Message;
