namespace Orvel.Messages;

/// <summary>Asks for the present box.</summary>
public sealed record GetPresentRequest(int update_count = 0) : Message;
