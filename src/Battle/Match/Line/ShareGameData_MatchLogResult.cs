using MessagePack;

namespace Orvel.InGame;

/// <summary>The server knows how the match ended.</summary>
[MessagePackObject]
public sealed record ShareGameData_MatchLogResult : MatchRecord;
