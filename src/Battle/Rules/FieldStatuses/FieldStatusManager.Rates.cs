/*
 * Turns the listed statuses into rates and changed values for one member, one enemy or the party.
 * Each query walks the list afresh, keeps the statuses of its type whose target check passes, and
 * treats flat amounts apart from ratios in ten-thousandths. The simple rates go through SumRates,
 * while trick attacks and skills go through Strengthen, which also heeds stopped buffs. Healing
 * has its own methods, whose rules differ for a member, the party and an enemy.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>How the statuses change the numbers of a member or an enemy.</summary>
public sealed partial class FieldStatusManager
{
    /// <summary>However much weakens a value, this share of it stays.</summary>
    public const float SmallestShare = 0.25f;

    /// <summary>
    /// SELF also asks for a player source, because an enemy may bear the same number. CHARA goes by
    /// the number alone, whoever placed the status. Targets on the enemy side match no member.
    /// </summary>
    public bool TargetCheckCharaByFieldStatus(PartyMemberCharaManager chara, FieldStatus status) => status.TargetType switch
    {
        EffectTarget.SELF => status.SourceType == FieldStatus.FIELD_SOURCETYPE_PLAYER && status.TargetNum == chara.manageNum,
        EffectTarget.CHARA => status.TargetNum == chara.manageNum,
        EffectTarget.CHARAALL => chara.Matches(status.TargetRace, status.TargetAttribute, status.TargetRole),
        _ => false,
    };

    /// <summary>
    /// Mirrors the check for members, but a group is matched by race and attribute only; the role
    /// plays no part.
    /// </summary>
    public bool TargetCheckEnemyByFieldStatus(EnemyManager enemy, FieldStatus status) => status.TargetType switch
    {
        EffectTarget.SELF => status.SourceType == FieldStatus.FIELD_SOURCETYPE_ENEMY && status.TargetNum == enemy.manageNum,
        EffectTarget.ENEMY => status.TargetNum == enemy.manageNum,
        EffectTarget.ENEMYALL => enemy.Matches(status.TargetRace, status.TargetAttribute),
        _ => false,
    };

    /// <summary>Rates in ten-thousandths.</summary>
    public float AttackPowerUpMultiChangeByChara(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_ATTACKUP);

    /// <summary>
    /// Left in ten-thousandths with the stored sign, unlike the damage shares below: powers of 1000
    /// and 500 give 1500.
    /// </summary>
    public float AttackPowerDownMultiChangeByChara(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_ATTACKDOWN);

    /// <summary>Attack that is added as it is; what lowers it is negative.</summary>
    public float AttackPowerAddChangeByChara(PartyMemberCharaManager chara)
    {
        // An integer sum, so each power loses its fraction before it is added: 10.9 and 5.9 give
        // 15.
        var sum = 0;
        foreach (var status in FieldStatusList)
            if (status is { rateType: FlatRate, StatusType: FieldStatus.FIELDSTATUS_ATTACKUP or FieldStatus.FIELDSTATUS_ATTACKDOWN } && TargetCheckCharaByFieldStatus(chara, status))
                sum += (int)status.SettedEffectPower;
        return sum;
    }

    /// <summary>Rates as shares; those that lower a number are negative.</summary>
    public float buffDamageUpByCharaRate(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_NEWBUFF_DAMAGEUP) / Whole;

    /// <summary>
    /// Dividing by the negative whole turns a stored 2000 into −0.2.
    /// </summary>
    public float debuffDamageDownByCharaRate(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_NEWBUFF_DAMAGEDOWN) / -Whole;

    /// <summary>
    /// Kept out of debuffDamageDownByCharaRate, so the caller has to apply it as well.
    /// </summary>
    public float debuffForceDamageDownByCharaRate(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_NEWBUFF_FORCEDAMAGEDOWN) / -Whole;

    public float debuffTakenDamageUpByCharaRate(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP) / Whole;

    public float buffTakenDamageDownByCharaRate(PartyMemberCharaManager chara) => SumRates(chara, FieldStatus.FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN) / -Whole;

    public float buffDamageUpByEnemyRate(EnemyManager enemy) => SumRates(enemy, FieldStatus.FIELDSTATUS_NEWBUFF_DAMAGEUP) / Whole;

    public float debuffDamageDownByEnemyRate(EnemyManager enemy) => SumRates(enemy, FieldStatus.FIELDSTATUS_NEWBUFF_DAMAGEDOWN) / -Whole;

    public float debuffTakenDamageUpByEnemyRate(EnemyManager enemy) => SumRates(enemy, FieldStatus.FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP) / Whole;

    public float buffTakenDamageDownByEnemyRate(EnemyManager enemy) => SumRates(enemy, FieldStatus.FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN) / -Whole;

    /// <summary>The member's trick attack with its abilities and all statuses.</summary>
    public float trickAttackChangeByChara(PartyMemberCharaManager chara, float power, bool isInterruptTurn)
    {
        // The ability's rate joins the side that fits its sign: 3000 starts the sides at 13000 and
        // 10000, −3000 at 10000 and 7000. A lowering ability thus shares the lower limit with the
        // statuses.
        var rate = chara.abilityEffectManagerObj.GetTrickAttackPowerUpPer(isInterruptTurn);
        return Strengthen(chara, power, Whole + Math.Max(rate, 0), Whole + Math.Min(rate, 0), FieldStatus.FIELDSTATUS_TRICK_ATTACK_UP, FieldStatus.FIELDSTATUS_TRICK_ATTACK_DOWN);
    }

    /// <summary>The power of a member's skill.</summary>
    public float tensionAttackChangeByChara(PartyMemberCharaManager chara, float power)
    {
        // Two steps, so the second multiplies the first, flat amounts included. Power 100 with
        // 2000 and 3000 here becomes 150, and a special attack rate of 5000 then makes it 225, not
        // 200.
        power = Strengthen(chara, power, Whole, Whole, FieldStatus.FIELDSTATUS_SKILL_ATTACK_UP, FieldStatus.FIELDSTATUS_SKILL_ATTACK_UP_TPUSE);
        return Strengthen(chara, power, Whole, Whole, FieldStatus.FIELDSTATUS_SPECIALATTACK_DAMAGE_UP);
    }

    /// <summary>The member's skill strikes all enemies.</summary>
    public bool CheckSkillAttackAll(PartyMemberCharaManager chara) => IsUnder(chara, FieldStatus.FIELDSTATUS_SKILL_ATTACK_ALL);

    /// <summary>What is left of a healing for one member.</summary>
    public float debuffRecoverDownByChara(PartyMemberCharaManager chara, float power)
    {
        if (IsHealingStopped)
            return 0;
        float up = Whole, down = Whole, add = 0;
        foreach (var status in FieldStatusList)
        {
            if (status.StatusType != FieldStatus.FIELDSTATUS_DEBUFF_RECOVERDOWN || !TargetCheckCharaByFieldStatus(chara, status))
                continue;
            if (status.rateType == FlatRate)
                add -= status.SettedEffectPower;
            else if (status.SettedEffectPower > 0)
                down -= status.SettedEffectPower;
            else
                up -= status.SettedEffectPower;
        }
        // Only the ratio part is held at a quarter. Healing of 1000 under 3000 and 6000 would keep
        // a tenth but is raised to 250; a flat 300 then comes off, and the result stops at 0.
        return Math.Max(0, add + power * (up / Whole) * Math.Max(down / Whole, SmallestShare));
    }

    /// <summary>What is left of a healing for the whole party.</summary>
    public float debuffRecoverDownByCharaAll(PartyMembersManager party, float power)
    {
        if (IsHealingStopped)
            return 0;
        // A status counts once if it strikes at least one member, however many it strikes. Ratios
        // apply one after another, so 1000 under 2000 and 5000 becomes 800, then 400. Flat amounts
        // are passed over, and no quarter is kept.
        foreach (var status in FieldStatusList)
            if (status is { StatusType: FieldStatus.FIELDSTATUS_DEBUFF_RECOVERDOWN, rateType: RatioRate } && party.partyCharas.Exists(x => TargetCheckCharaByFieldStatus(x, status)))
                power = Math.Max(0, power * (1 - status.SettedEffectPower / Whole));
        return power;
    }

    /// <summary>
    /// Stopped healing among the members is not consulted here, and no quarter is kept.
    /// </summary>
    public float debuffRecoverDownByEnemy(EnemyManager enemy, float power)
    {
        var add = 0f;
        foreach (var status in FieldStatusList)
        {
            if (status.StatusType != FieldStatus.FIELDSTATUS_DEBUFF_RECOVERDOWN || !TargetCheckEnemyByFieldStatus(enemy, status))
                continue;
            // Each ratio takes a whole number off what the one before has left: 1005 under 1000
            // loses 100 and keeps 905. Flat amounts wait until the end, so no ratio scales them.
            if (status.rateType == FlatRate)
                add -= status.SettedEffectPower;
            else
                power -= (int)(power * status.SettedEffectPower / Whole);
        }
        return Math.Max(0, add + power);
    }

    /// <summary>Damage that a skill's number stands for: itself, or a share of all hit points.</summary>
    public static float CalcDamageSkillToEnemy(EnemyManager enemy, int rateType, int param) => ShareOf(enemy.GetMaxHP(), rateType, param);

    /// <summary>
    /// The share is of the whole party's maximum, not of one member's.
    /// </summary>
    public float CalcDamageSkillToPlayerChara(int rateType, int param) => ShareOf(battlemainobj.PartyMembersManagerObj.GetMaxHP(), rateType, param);

    /// <summary>Whether the icon of such a status belongs beside the member.</summary>
    public bool IsUnder(PartyMemberCharaManager chara, int statusType) =>
        FieldStatusList.Exists(x => x.StatusType == statusType && TargetCheckCharaByFieldStatus(chara, x));

    public bool IsUnder(EnemyManager enemy, int statusType) =>
        FieldStatusList.Exists(x => x.StatusType == statusType && TargetCheckEnemyByFieldStatus(enemy, x));

    /// <summary>
    /// One member whose bad status stops healing is enough to stop it for the member and party
    /// methods alike.
    /// </summary>
    private bool IsHealingStopped => battlemainobj.PartyMembersManagerObj.partyCharas.Exists(static x => x.badStatusEffectManagerObj.CheckStop_Heal());

    /// <summary>
    /// The cast comes before the product, so 5000 times 1,000,000 does not overflow an int. A ratio
    /// of 500 with 3000 hit points gives 150; with another rate type the number itself is the
    /// result.
    /// </summary>
    private static float ShareOf(int maxHp, int rateType, int param) => rateType == RatioRate ? (float)param * maxHp / Whole : param;

    private float SumRates(PartyMemberCharaManager chara, int statusType) => SumRates(statusType, x => TargetCheckCharaByFieldStatus(chara, x));

    private float SumRates(EnemyManager enemy, int statusType) => SumRates(statusType, x => TargetCheckEnemyByFieldStatus(enemy, x));

    /// <summary>
    /// Flat amounts are left out, since they are in another unit. With no match the sum is 0, which
    /// changes nothing.
    /// </summary>
    private float SumRates(int statusType, Func<FieldStatus, bool> strikes) =>
        FieldStatusList.Where(x => x.StatusType == statusType && x.rateType == RatioRate && strikes(x)).Sum(static x => x.SettedEffectPower);

    /// <summary>Applies statuses of these types; those that strengthen do nothing while the member's buffs are stopped.</summary>
    private float Strengthen(PartyMemberCharaManager chara, float power, float up, float down, params ReadOnlySpan<int> statusTypes)
    {
        var isStopped = chara.badStatusEffectManagerObj.CheckStop_Buff();
        var add = 0f;
        foreach (var status in FieldStatusList)
        {
            // The sign of the power decides, not the type: while buffs are stopped, negative
            // powers still weaken.
            if (!statusTypes.Contains(status.StatusType) || (isStopped && status.SettedEffectPower >= 0) || !TargetCheckCharaByFieldStatus(chara, status))
                continue;
            if (status.rateType == FlatRate)
                add += status.SettedEffectPower;
            else if (status.SettedEffectPower >= 0)
                up += status.SettedEffectPower;
            else
                down += status.SettedEffectPower;
        }
        // Raising and lowering rates are summed apart and then multiplied, so 5000 and −5000 give
        // 1.5 times 0.5, which is 0.75 and not 1. The limit holds the lowering side alone, and
        // flat amounts are added unscaled.
        return add + power * (up / Whole) * Math.Max(down / Whole, SmallestShare);
    }
}
