/*
 * Turns the ability effects that have taken hold into sums and rates for the battle's numbers. A
 * query takes the member's own effects and, for most numbers, adds the party-wide ones found in
 * every party member's manager. Sum and SumOwn handle the numbers described by an AbilityModifier,
 * SumFor and SumOf single effect types, and SumForWeapons the other party's weapons. Each query
 * reads the works afresh, so nothing needs resetting when effects come or go. A status that stops
 * abilities silences a member both as receiver and as giver.
 */
using static Orvel.Masters.abilityeffectmaster_type_DEFINE;

namespace Orvel.InGame;

/// <summary>How much the abilities change the member's numbers, with those of the others that hold for the whole party.</summary>
public sealed partial class AbilityEffectManager
{
    private const float Whole = FieldStatusManager.Whole;
    /// <summary>
    /// Used only when no effect changes the line. Otherwise the largest parameter wins, even one
    /// below 100, and several are not added up.
    /// </summary>
    private const int UsualGuideLength = 100;

    /// <summary>In ten-thousandths.</summary>
    public float GetAttackPowerUpPer(bool isInterruptTurn) => Sum(AbilityModifier.Attack, isInterruptTurn, isDown: false);

    /// <summary>
    /// Zero or negative, so callers add it rather than subtract it.
    /// </summary>
    public float GetAttackPowerDownPer(bool isInterruptTurn) => Sum(AbilityModifier.Attack, isInterruptTurn, isDown: true);

    /// <summary>
    /// Takes both signs together: effects of 3000 and -1000 give 2000.
    /// </summary>
    public float GetTrickAttackPowerUpPer(bool isInterruptTurn) =>
        Sum(AbilityModifier.TrickAttack, isInterruptTurn, isDown: false) + Sum(AbilityModifier.TrickAttack, isInterruptTurn, isDown: true);

    /// <summary>As shares; those that lower a number are negative.</summary>
    public float CalcDamageUpRate(bool isInterruptTurn) => Sum(AbilityModifier.Damage, isInterruptTurn, isDown: false) / Whole;

    public float CalcDamageDownRate(bool isInterruptTurn) => Sum(AbilityModifier.Damage, isInterruptTurn, isDown: true) / Whole;

    public float CalcTakenDamageUpRate(bool isInterruptTurn) => Sum(AbilityModifier.TakenDamage, isInterruptTurn, isDown: false) / Whole;

    public float CalcTakenDamageDownRate(bool isInterruptTurn) => Sum(AbilityModifier.TakenDamage, isInterruptTurn, isDown: true) / Whole;

    /// <summary>
    /// Only the two flat types can matter here, as the growing codes of MaxHp are all NONE.
    /// </summary>
    public float CalcMaxHPUpRate(bool isInterruptTurn) => Sum(AbilityModifier.MaxHp, isInterruptTurn, isDown: false) / Whole;

    /// <summary>A factor around 1 for blows against a race.</summary>
    public float GetRaceAttackPowerUpPerFloat(int race, bool isInterruptTurn) => 1 + (SumFor(RACE_DAMAGEUPRATIO, race, isInterruptTurn)
        + Party.partyCharas.Sum(x => x.abilityEffectManagerObj.SumFor(RACE_DAMAGEUPRATIO_PT, race, isInterruptTurn))) / Whole;

    /// <summary>In a match: as shares, by how many of the other party carry a certain weapon.</summary>
    public float CalcMatchWeaponDamageUpRate(bool isInterruptTurn) => SumForWeapons(isInterruptTurn, isDown: false) / Whole;

    public float CalcMatchWeaponDamageDownRate(bool isInterruptTurn) => SumForWeapons(isInterruptTurn, isDown: true) / Whole;

    /// <summary>
    /// Counts the member's own effects only; there is no party-wide part.
    /// </summary>
    public int GetTrickPointUpPer(bool isInterruptTurn) => (int)SumOf(TRICKPTBONUS, isInterruptTurn, static _ => true);

    /// <summary>The share of damage of an attribute that reaches the member.</summary>
    public float CalcTakenDamageDownRatioFromAttributeResistance(int damageAttribute, bool isInterruptTurn) => IsStopped ? 1
        : Math.Max(FieldStatusManager.SmallestShare, 1 + (SumFor(TAKEN_DAMAGE_DOWN_ATTRIBUTE, damageAttribute, isInterruptTurn)
            + Party.partyCharas.Sum(x => x.abilityEffectManagerObj.SumFor(TAKEN_DAMAGE_DOWN_ATTRIBUTE_PT, damageAttribute, isInterruptTurn))) / Whole);

    /// <summary>Length of the aiming line in per cent.</summary>
    public int GetGuideLineExtendedParam() => Works.Where(static x => x.effect_type == EXTEND_GUIDE).Select(static x => x.effect_param).DefaultIfEmpty(UsualGuideLength).Max();

    private bool IsStopped => manageChara.badStatusEffectManagerObj.CheckStop_Ability();

    /// <summary>
    /// A stopped member gets nothing, not even from others. SumOwn checks again for each giver, so
    /// a stopped giver drops out while the rest still count.
    /// </summary>
    private float Sum(AbilityModifier modifier, bool isInterruptTurn, bool isDown) => IsStopped ? 0
        : SumOwn(modifier, isInterruptTurn, isDown, isForParty: false)
            + Party.partyCharas.Sum(x => x.abilityEffectManagerObj.SumOwn(modifier, isInterruptTurn, isDown, isForParty: true));

    private float SumOwn(AbilityModifier modifier, bool isInterruptTurn, bool isDown, bool isForParty)
    {
        if (Works.Count == 0 || IsStopped)
            return 0;
        // Party-wide growing types lie one code above those in the modifier. Taking 1 off lets the
        // same comparisons below serve both passes.
        var next = isForParty ? 1 : 0;
        var situation = new BattleSituation(Battle);
        var sum = 0f;
        foreach (var work in Works)
        {
            if (work.effect_type == NONE || !Counts(work, isInterruptTurn))
                continue;
            var type = work.effect_type - next;
            // Flat types are compared by their real code, growing ones by the shifted one. The
            // NONE case must stay ahead of the growing ones: in the party pass a shifted code can
            // equal NONE, which would match the unused codes of MaxHp.
            var value = work.effect_type == (isForParty ? modifier.FlatForParty : modifier.Flat) ? work.effect_param
                : type == NONE ? 0
                : type == modifier.Blocks ? Grown(work, situation.Turn + 1)
                : type == modifier.TrickPoints ? Grown(work, situation.TrickPoints)
                : type == modifier.Seconds ? Grown(work, situation.Seconds)
                : type == modifier.Height ? Grown(work, situation.HeightMeter)
                : type == modifier.Combo ? Grown(work, situation.TrickCombo)
                : 0;
            // The sign of the value decides, not the effect type. With 2000 and -500, the up pass
            // returns 2000 and the down pass -500; zero changes neither.
            if (isDown ? value < 0 : value > 0)
                sum += value;
        }
        return sum;
    }

    /// <summary>Grows evenly from the first parameter to the second, until the third is reached.</summary>
    private static float Grown(AbilityEffectWork work, float reached) =>
        float.Lerp(work.effect_param, work.effect_param_ex1, work.effect_param_ex2 > 0 ? Math.Clamp(reached / work.effect_param_ex2, 0, 1) : 1);

    /// <summary>Effects against one race or attribute only.</summary>
    private float SumFor(int effectType, int against, bool isInterruptTurn) => SumOf(effectType, isInterruptTurn, x => x.effect_param_ex1 == against);

    /// <summary>The first such weapon counts for the first parameter, each further one for the last.</summary>
    private int SumForWeapons(bool isInterruptTurn, bool isDown)
    {
        if (IsStopped)
            return 0;
        var sum = 0;
        // With a first parameter of 500, a last one of 200 and three such weapons, the value is
        // 500 + 2 * 200 = 900. The sign is tested on this result, so a negative last parameter can
        // turn a gain into a loss as the count rises. No such weapon means no effect at all.
        foreach (var work in Works)
            if (work.effect_type == WEAPON_DAMAGEUPRATIO && Counts(work, isInterruptTurn) && Battle.CheckEnemyWeaponCount(work.effect_param_ex1) is var count and > 0
                && work.effect_param + (count - 1) * work.effect_param_ex2 is var value && (isDown ? value < 0 : value > 0))
                sum += value;
        return sum;
    }

    /// <summary>
    /// The stop is checked here too, because SumFor is also called on other members' managers,
    /// whose own status must count.
    /// </summary>
    private float SumOf(int effectType, bool isInterruptTurn, Func<AbilityEffectWork, bool> fits)
    {
        if (IsStopped)
            return 0;
        var sum = 0f;
        foreach (var work in Works)
            if (work.effect_type == effectType && Counts(work, isInterruptTurn) && fits(work))
                sum += work.effect_param;
        return sum;
    }
}
