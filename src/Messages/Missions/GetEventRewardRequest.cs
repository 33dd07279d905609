namespace Orvel.Messages;

/// <summary>Takes rewards for event points.</summary>
/// <param name="event_ids">Ids of the rewards, not of events.</param>
public sealed record GetEventRewardRequest(ValueList<int> event_ids) : Message;
