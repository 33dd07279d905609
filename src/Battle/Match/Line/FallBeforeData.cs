using MessagePack;

namespace Orvel.InGame;

/// <summary>The block in hand, where it hangs now.</summary>
[MessagePackObject]
public sealed record FallBeforeData([property: Key(0)] SharedBlock block) : MatchRecord;
