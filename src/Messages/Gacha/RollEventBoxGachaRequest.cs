namespace Orvel.Messages;

/// <summary>Draws from an event's box.</summary>
public sealed record RollEventBoxGachaRequest(int box_gacha_id, int box_num, int play_count) : Message;
