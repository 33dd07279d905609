using MessagePack;

namespace Orvel.InGame;

/// <summary>A skill holds up the skills of the other party.</summary>
[MessagePackObject]
public sealed record ShareGameData_MatchPlayDirectSkillTurnCountAddData([property: Key(0)] int skillCountAdd) : MatchRecord;
