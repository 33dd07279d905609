namespace Orvel.Messages;

/// <summary>Takes the rewards of missions.</summary>
public sealed record GetMissionRewardRequest(ValueList<long> mission_id) : Message;
