using MessagePack;

namespace Orvel.InGame;

/// <summary>The party has fallen, or its player has given up.</summary>
/// <param name="GameOverTime">In the time of the hall, which decides who fell first.</param>
/// <param name="GameOverTurnTimeElapseTotal">How long the match has lasted for whoever falls; that holds for both.</param>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayGameOverData(
    [property: Key(0)] int GameOverTime, [property: Key(1)] bool isGiveup, [property: Key(2)] float GameOverTurnTimeElapseTotal) : MatchRecord;
