namespace Orvel.Messages;

/// <summary>Who sits on a seat of a co-op battle.</summary>
public sealed record MultiPlayPlayer(
    long player_id,
    int player_type,
    string? player_name,
    int title_id) : Message
{
    private const int Human = 1;
    private const int Bot = 2;
    private const int Left = 3;

    /// <summary>1 a human, 2 a computer player, 3 a human who has left.</summary>
    public int player_type { get; set; } = player_type;

    public bool IsHuman => player_type == Human;
    public bool IsBot => player_type == Bot;
    public bool IsLeft => player_type == Left;
    public bool IsNotHuman => player_type != Human;

    /// <summary>Marks a human as gone; says whether that changed anything.</summary>
    public bool MarkLeft()
    {
        if (!IsHuman)
            return false;
        player_type = Left;
        return true;
    }

    /// <summary>Whether both stand for the same seat, also when one side has not heard yet that the player has left.</summary>
    public bool IsSamePlayer(MultiPlayPlayer other) =>
        (IsLeft && other.IsHuman) || (IsHuman && other.IsLeft)
            ? player_id == other.player_id
            : Equals(other);

    public static CoopBattleInGameLogMultiPlayPlayer ToInGameLogPlayer(MultiPlayPlayer player) =>
        new(player.player_id, player.player_type);
}
