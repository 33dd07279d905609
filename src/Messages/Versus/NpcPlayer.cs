namespace Orvel.Messages;

/// <summary>The computer opponent of a rank match.</summary>
public sealed record NpcPlayer(string? player_name, int title_id) : Message;
