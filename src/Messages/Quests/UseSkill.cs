namespace Orvel.Messages;

/// <summary>A character's skill and special attack; no message carries it.</summary>
public sealed record UseSkill(int chara_id, int char_special, int char_skill) : Message;
