namespace Orvel.Messages;

/// <summary>The presents that wait.</summary>
public sealed record GetPresentResult(ValueList<PlayerPresent>? present_list = null) : Message;
