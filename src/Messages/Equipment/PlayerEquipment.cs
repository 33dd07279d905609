namespace Orvel.Messages;

/// <summary>One piece of equipment the player owns.</summary>
/// <param name="id">Names the piece in formations and growth requests.</param>
/// <param name="custom_rank">1 to 10.</param>
public sealed record PlayerEquipment(
    long id,
    int equipment_master_id,
    ValueList<PlayerEquipmentSlot> slots,
    int custom_rank,
    long acquired_at) : Message
{
    private const int HighestRank = 10;

    /// <summary>Whether the piece has reached the highest rank.</summary>
    public bool IsLevelMax => custom_rank == HighestRank;
}
