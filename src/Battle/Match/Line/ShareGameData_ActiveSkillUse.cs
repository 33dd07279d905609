using MessagePack;

namespace Orvel.InGame;

/// <summary>A member uses its skill, which has this icon.</summary>
[MessagePackObject]
public sealed record ShareGameData_ActiveSkillUse([property: Key(0)] int skill_icon_id) : MatchRecord;
