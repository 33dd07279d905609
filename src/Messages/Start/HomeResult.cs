namespace Orvel.Messages;

/// <summary>What is new when the home screen opens.</summary>
public sealed record HomeResult(HomeInviteResult? invite = null) : Message;
