namespace Orvel.Messages;

/// <summary>The club the player has joined.</summary>
public sealed record PlayerClub(int club_master_id, ValueList<int>? available_club_ids = null) : Message;
