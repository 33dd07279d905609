using MessagePack;

namespace Orvel.InGame;

/// <summary>This side has loaded the battle.</summary>
/// <param name="seed">From the first player's both sides draw their blocks.</param>
[MessagePackObject]
public sealed record ShareGameData_PlayerInfo([property: Key(0)] int seed) : MatchRecord;
