using MessagePack;

namespace Orvel.InGame;

/// <summary>What the side has done in the battle, when it is over.</summary>
[MessagePackObject]
public sealed record ShareGameData_History([property: Key(0)] byte[] inGameLog) : MatchRecord;
