using MessagePack;

namespace Orvel.InGame;

/// <summary>Blocks and rocks of the tower that have moved, changed or come.</summary>
/// <param name="time">Seconds since the block was let go.</param>
/// <param name="isAll">The tower rests, and these are all its blocks.</param>
[MessagePackObject]
public sealed record ShareGameData_OrvelObjects([property: Key(0)] double time, [property: Key(1)] bool isAll, [property: Key(2)] SharedBlock[] blocks, [property: Key(3)] int[] removed) : MatchRecord;
