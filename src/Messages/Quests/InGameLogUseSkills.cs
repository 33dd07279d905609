namespace Orvel.Messages;

/// <summary>How often a character used its skill.</summary>
public sealed record InGameLogUseSkills(long chara_master_id, long skill_count) : Message;
