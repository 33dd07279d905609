using MessagePack;

namespace Orvel.InGame;

/// <summary>How the party and its tower stand.</summary>
/// <param name="top">Where the tower ends.</param>
/// <param name="takenDamageRate">What statuses make of a blow against this party.</param>
/// <param name="skills">Whose skill is ready, by the places of the party.</param>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayStatus([property: Key(0)] int hp, [property: Key(1)] int maxHp, [property: Key(2)] int trickPoint, [property: Key(3)] int height, [property: Key(4)] float top, [property: Key(5)] float takenDamageRate, [property: Key(6)] int[] skills) : MatchRecord;
