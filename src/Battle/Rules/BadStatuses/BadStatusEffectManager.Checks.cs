/*
 * Answers what the bad statuses of a member stop, weaken or strengthen, and which icons they show.
 * The yes-or-no checks go through Does and most rates through FindRate; both read the master data
 * of each status in _works and pass over those not in force. Some questions also leave out fresh
 * statuses, so the same status can already block abilities while attacks and skills still work.
 */
using Orvel.Masters;
using static Orvel.InGame.BuffIconViewManager;
using static Orvel.Masters.badstatusmaster_type_DEFINE;

namespace Orvel.InGame;

/// <summary>What the statuses change, and how they are shown.</summary>
public sealed partial class BadStatusEffectManager
{
    private const float Whole = badstatusmaster_factor_DEFINE.POWER_PER;

    /// <summary>
    /// Counts every status held, in force or not, as do the two lookups by type below.
    /// </summary>
    public bool CheckBadStatus() => _works.Count > 0;

    public bool CheckTargetBadStatus(int type) => GetTargetBadStatus(type) != null;

    public BadStatusEffectWork? GetTargetBadStatus(int type) => _works.Values.FirstOrDefault(x => x.sddata.type_id == type);

    /// <summary>
    /// A status caught just now does not stop the attack yet. CheckStop_Ability has no such delay.
    /// </summary>
    public bool CheckStop_NormalAttack() => Does(static x => x.stop_normal_attack > 0, isFreshLeftOut: true);

    public bool CheckStop_Skill() => Does(static x => x.stop_skill > 0, isFreshLeftOut: true);

    public bool CheckStop_Ability() => Does(static x => x.stop_ability > 0);

    public bool CheckStop_Heal() => Does(static x => x.hp_recovery_zero > 0);

    public bool CheckStop_Buff() => Does(static x => x.stop_buff > 0);

    public bool CheckAttackDamageDown() => Does(static x => x.atk_damage_down > 0);

    public bool CheckTrickAttackDamageDown() => Does(static x => x.trick_attack_damage_down > 0);

    /// <summary>Turns by which the enemies act earlier.</summary>
    public int CheckAccelerate_Enemy_Turn() => _works.Values.Where(static x => x.IsInForce).Select(static x => x.sddata.accelerate_enemy_turn).DefaultIfEmpty().Max();

    /// <summary>
    /// Whole means an unchanged rate here, so the result is 1 when no status alters the attack.
    /// </summary>
    public float CheckEnemyAttackDamageUpRate() => FindRate(static x => x.enemy_attack_rate, neutral: (int)Whole, isFreshLeftOut: false);

    /// <summary>The share of the member's own damage that comes back to the party.</summary>
    public float CheckRefrect_Skill_Damage_Rate() => FindRate(static x => x.refrect_skill_damage_rate, neutral: 0, isFreshLeftOut: true);

    /// <summary>
    /// Neutral is 0 for reflection: without such a status nothing comes back.
    /// </summary>
    public float CheckRefrect_Normal_Damage_Rate() => FindRate(static x => x.refrect_line_damage_rate, neutral: 0, isFreshLeftOut: true);

    /// <summary>How much more it hurts when blocks fall off.</summary>
    public float GetBadStatusBlockFallDamageRatio() => _works.Values.Aggregate(1f, static (ratio, x) => ratio * (x.sddata.fall_object_damage_rate / Whole));

    /// <summary>Switches the icons of all statuses on.</summary>
    public void CheckIconView(List<bool> buffIconListOnOff)
    {
        // The list must already reach up to the highest icon number, as entries are set and not
        // added. Icons of statuses no longer held are not switched off here.
        foreach (var work in _works.Values)
            buffIconListOnOff[GetIconNumByTypeID(work.sddata.type_id)] = true;
    }

    public static string GetIconNameByTypeID(int type) => ICONNAMELIST[GetIconNumByTypeID(type)];

    /// <summary>
    /// Old and new codes of a status share an icon. Any type not listed gets the poison icon, so a
    /// new status needs its own line.
    /// </summary>
    public static int GetIconNumByTypeID(int type) => type switch
    {
        OLD_CURSE or CURSE => BUFFICON_NUM_BADSTATUS_Curse,
        SICKNESS => BUFFICON_NUM_BADSTATUS_Sick,
        STUN => BUFFICON_NUM_BADSTATUS_Stun,
        SLEEP => BUFFICON_NUM_BADSTATUS_Sleep,
        PARALYSIS => BUFFICON_NUM_BADSTATUS_Palalysis,
        SEAL => BUFFICON_NUM_BADSTATUS_Sealed,
        FEAR => BUFFICON_NUM_BADSTATUS_Fear,
        SILENCE => BUFFICON_NUM_BADSTATUS_Silence,
        OBLIVION => BUFFICON_NUM_BADSTATUS_Oblivion,
        VOID => BUFFICON_NUM_BADSTATUS_Void,
        OLD_CONFUSION or CONFUSION => BUFFICON_NUM_BADSTATUS_Confusion,
        OLD_WEAKNESS or WEAKNESS => BUFFICON_NUM_BADSTATUS_Weakness,
        BLEEDING => BUFFICON_NUM_BADSTATUS_Bleeding,
        ELECTRIC => BUFFICON_NUM_BADSTATUS_Electric,
        _ => BUFFICON_NUM_BADSTATUS_Poison,
    };

    /// <summary>Some begin to work only in the turn after they were caught.</summary>
    private bool Does(Func<_SD_BadStatusMaster, bool> test, bool isFreshLeftOut = false)
    {
        // One fitting status is enough, and freshness matters only if the caller asks for it.
        foreach (var work in _works.Values)
            if (work.IsInForce && !(isFreshLeftOut && IsFresh(work)) && test(work.sddata))
                return true;
        return false;
    }

    private float FindRate(Func<_SD_BadStatusMaster, int> rate, int neutral, bool isFreshLeftOut)
    {
        // The first status whose rate differs from neutral decides alone; rates are neither added
        // nor multiplied, and a larger one further on is not looked at.
        foreach (var work in _works.Values)
            if (work.IsInForce && !(isFreshLeftOut && IsFresh(work)) && rate(work.sddata) != neutral)
                return rate(work.sddata) / Whole;
        return neutral / Whole;
    }
}
