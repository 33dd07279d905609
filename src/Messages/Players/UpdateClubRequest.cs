namespace Orvel.Messages;

/// <summary>Joins a club.</summary>
public sealed record UpdateClubRequest(int? club_master_id) : Message;
