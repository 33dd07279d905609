using MessagePack;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>How the party and its tower stand, and what they have done so far.</summary>
/// <param name="takenDamageRates">What abilities and statuses make of a blow against this party, by the blow's attribute.</param>
/// <param name="disturbances">What lies over the field: the numbers of the enemies' skills that bring it.</param>
/// <param name="top">Where the tower ends.</param>
/// <param name="height">The same in meters.</param>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayStatus(
    [property: Key(0)] int hp, [property: Key(1)] int maxHp, [property: Key(2)] ValueList<float> takenDamageRates, [property: Key(3)] ValueList<int> disturbances,
    [property: Key(4)] float top = 0, [property: Key(5)] int height = 0, [property: Key(6)] int maxHeight = 0,
    [property: Key(7)] int trickPoint = 0, [property: Key(8)] int combo = 0, [property: Key(9)] int blocks = 0, [property: Key(10)] int damage = 0,
    [property: Key(11)] ValueList<SharedMember>? members = null) : MatchRecord
{
    public float TakenDamageRate(int attribute) => takenDamageRates.ElementAtOrDefault(attribute - 1) is var rate and > 0 ? rate : 1;
}
