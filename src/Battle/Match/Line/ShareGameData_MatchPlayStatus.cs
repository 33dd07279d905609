using MessagePack;

namespace Orvel.InGame;

/// <summary>How the party and its tower stand.</summary>
/// <param name="top">Where the tower ends.</param>
/// <param name="takenDamageRates">What abilities and statuses make of a blow against this party, by the blow's attribute.</param>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayStatus([property: Key(0)] int hp, [property: Key(1)] int maxHp, [property: Key(2)] int trickPoint, [property: Key(3)] int height, [property: Key(4)] float top, [property: Key(5)] float[] takenDamageRates) : MatchRecord
{
    public float TakenDamageRate(int attribute) => takenDamageRates.ElementAtOrDefault(attribute - 1) is var rate and > 0 ? rate : 1;

    public bool Says(ShareGameData_MatchPlayStatus other) =>
        this with { takenDamageRates = other.takenDamageRates } == other && takenDamageRates.AsSpan().SequenceEqual(other.takenDamageRates);
}
