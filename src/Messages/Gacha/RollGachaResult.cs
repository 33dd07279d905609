namespace Orvel.Messages;

/// <summary>The characters drawn. The lists go card by card.</summary>
public sealed record RollGachaResult(
    long pp_id,
    ValueList<int> character_ids,
    ValueList<int> to_soul,
    ValueList<int> to_piece,
    RollGachaOption option) : Message;
