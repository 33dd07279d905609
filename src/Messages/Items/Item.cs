namespace Orvel.Messages;

/// <summary>A thing the player receives.</summary>
/// <param name="category_id">1 item, 2 equipment, 3 character, 4 souls, 5 title, 6 trophy.</param>
/// <param name="affected_ratio">The bonus in per cent that raised the amount.</param>
/// <param name="to_soul_count">Souls received in place of a character already owned.</param>
/// <param name="to_piece_count">Pieces received in place of souls no longer needed.</param>
public sealed record Item(
    int category_id,
    int master_id,
    int count,
    int? affected_ratio = null,
    int? to_soul_count = null,
    int? to_piece_count = null) : Message
{
    /// <summary>The bonus in per cent that raised the amount, 0 without one.</summary>
    public int GetAffectedRatioOrDefault() => affected_ratio ?? 0;
}
