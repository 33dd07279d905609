namespace Orvel.Messages;

/// <summary>Asks for a page of followers.</summary>
public sealed record GetFollowerRequest(int start, int count) : Message;
