namespace Orvel.Messages;

/// <summary>Draws from a gacha.</summary>
public sealed record RollGachaRequest(
    int gacha_button_id,
    int play_count,
    bool is_ticket,
    long? pp_id = null) : Message;
