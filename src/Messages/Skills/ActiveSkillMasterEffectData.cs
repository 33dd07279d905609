namespace Orvel.Messages;

/// <summary>One effect of an active skill.</summary>
public sealed record ActiveSkillMasterEffectData(int? type = null, ValueList<int?>? param = null) : Message;
