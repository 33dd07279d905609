namespace Orvel.Messages;

/// <summary>A row of the ability effects as the server describes it; no message carries it.</summary>
public sealed record AbilityEffectMaster(
    int ID,
    string? ability_effect_name = null,
    ValueList<int?>? ability_effect = null,
    ValueList<int?>? ability_param = null,
    ValueList<int?>? ability_param_ex1 = null,
    ValueList<int?>? ability_param_ex2 = null) : Message;
