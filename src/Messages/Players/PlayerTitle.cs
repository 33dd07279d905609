namespace Orvel.Messages;

/// <summary>One title the player owns.</summary>
public sealed record PlayerTitle(int player_badge_master_id, long show_time) : Message;
