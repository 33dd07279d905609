namespace Orvel.Messages;

/// <summary>Asks for a page of the players followed.</summary>
public sealed record GetFollowRequest(int start, int count) : Message;
