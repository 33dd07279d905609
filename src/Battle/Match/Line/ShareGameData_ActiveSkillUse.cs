using MessagePack;

namespace Orvel.InGame;

/// <summary>A member uses its skill.</summary>
[MessagePackObject]
public sealed record ShareGameData_ActiveSkillUse([property: Key(0)] int skill_id) : MatchRecord;
