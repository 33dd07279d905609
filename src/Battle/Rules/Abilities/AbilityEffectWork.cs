namespace Orvel.InGame;

/// <summary>One effect of an ability that has taken hold.</summary>
public sealed class AbilityEffectWork
{
    public required AbilityTerms Terms { get; init; }

    /// <summary>Place of the ability in its owner's list.</summary>
    public int abilitylistnum { get; init; }

    /// <summary>Place of the effect in the ability.</summary>
    public int Column { get; init; }

    /// <summary>Turns left.</summary>
    public int effect_turn { get; set; }
    public int effect_id { get; init; }
    public int effect_type { get; init; }
    public int effect_param { get; set; }
    public int effect_param_ex1 { get; set; }
    public int effect_param_ex2 { get; set; }

    /// <summary>It has seen the end of a turn.</summary>
    public bool effect_settedturn { get; set; }

    /// <summary>Phase and turn in which it took hold; phase −1 where it does not matter.</summary>
    public int activatePhase { get; set; } = -1;
    public int activateTurnCount { get; set; }

    public string Key => MakeStackKey(Terms.ID, abilitylistnum, Column);

    public static string MakeStackKey(int abilityID, int abilitylistnum, int column) => $"{abilityID}_{abilitylistnum}_{column}";

    public AbilityEffectWork Clone() => (AbilityEffectWork)MemberwiseClone();
}
