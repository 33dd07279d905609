namespace Orvel.Messages;

/// <summary>What the missions brought.</summary>
public sealed record GetMissionRewardResult(ValueList<long>? received_ids, ValueList<Item>? items) : Message;
