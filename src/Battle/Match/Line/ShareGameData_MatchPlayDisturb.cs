using MessagePack;

namespace Orvel.InGame;

/// <summary>A disturbance from the other side has landed.</summary>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayDisturb([property: Key(0)] int gimmickEffect_id) : MatchRecord;
