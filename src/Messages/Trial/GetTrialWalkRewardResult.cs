namespace Orvel.Messages;

/// <summary>The reward taken.</summary>
public sealed record GetTrialWalkRewardResult(ValueList<Item>? items) : Message;
