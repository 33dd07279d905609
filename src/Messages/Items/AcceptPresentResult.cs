namespace Orvel.Messages;

/// <summary>The presents taken, with what they really brought.</summary>
public sealed record AcceptPresentResult(ValueList<PlayerPresent>? present_list = null) : Message;
