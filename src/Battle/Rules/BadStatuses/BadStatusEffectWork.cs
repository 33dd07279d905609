using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>One bad status that a member has.</summary>
public sealed class BadStatusEffectWork
{
    /// <summary>Turns left.</summary>
    public int effect_turn { get; set; }

    /// <summary>The turn in which it was caught.</summary>
    public int effect_spawnturn { get; init; }

    public required _SD_BadStatusMaster sddata { get; init; }

    /// <summary>The enemy skill that has brought it.</summary>
    public int sourceEnemySkillID { get; init; }

    /// <summary>It works, not only for a moment.</summary>
    public bool IsInForce => effect_turn >= 1 && sddata.reset_rule is badstatusmaster_reset_rule_DEFINE.TURN_ONLY or badstatusmaster_reset_rule_DEFINE.TURN_OR_DAMAGE
        or badstatusmaster_reset_rule_DEFINE.TURN_OR_ENEMYATTACKDAMAGE or badstatusmaster_reset_rule_DEFINE.LINE_OVER;

    public BadStatusEffectWork Clone() => (BadStatusEffectWork)MemberwiseClone();
}
