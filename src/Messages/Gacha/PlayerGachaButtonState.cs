namespace Orvel.Messages;

/// <summary>How often the player has pressed a gacha's button.</summary>
public sealed record PlayerGachaButtonState(
    long id,
    long player_id,
    int gacha_button_id,
    int limit_count) : Message;
