namespace Orvel.Messages;

/// <summary>A row of the active skills as the server describes it; no message carries it.</summary>
public sealed record ActiveSkillMaster(
    int ID,
    string? name = null,
    string? short_name = null,
    int? user_type = null,
    int? gra_id = null,
    ValueList<ActiveSkillMasterEffectData>? effect_data = null,
    int? effect_turn_num = null,
    int? effect_turn_cost_type = null,
    int? effect_turn_cost_num = null,
    ValueList<int?>? use_limit_type = null,
    ValueList<int?>? use_limit_num = null) : Message;
