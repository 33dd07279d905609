using MessagePack;

namespace Orvel.InGame;

/// <summary>The party has fallen, or its player has given up.</summary>
/// <param name="GameOverTime">In the time of the hall, which decides who fell first.</param>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayGameOverData([property: Key(0)] int GameOverTime, [property: Key(1)] bool isGiveup) : MatchRecord;
