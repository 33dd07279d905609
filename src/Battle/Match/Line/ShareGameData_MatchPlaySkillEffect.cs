using MessagePack;

namespace Orvel.InGame;

/// <summary>A skill weakens the other party.</summary>
[MessagePackObject]
public sealed record ShareGameData_MatchPlaySkillEffect([property: Key(0)] int skill_effect_id, [property: Key(1)] int skill_id) : MatchRecord;
