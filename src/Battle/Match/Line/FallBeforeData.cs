using MessagePack;

namespace Orvel.InGame;

/// <summary>The block in hand, where it hangs now.</summary>
/// <param name="landing">How high it would lie, while a skill shows that.</param>
[MessagePackObject]
public sealed record FallBeforeData([property: Key(0)] SharedBlock block, [property: Key(1)] float? landing = null) : MatchRecord;
