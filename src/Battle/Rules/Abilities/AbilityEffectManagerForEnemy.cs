/*
 * Checks the conditions of one enemy's abilities and answers what its running effects do to
 * damage. The base class keeps the works and runs them down; this class supplies the logic call
 * for effects that act at once. Unlike a member's, these effects reach only the enemy itself.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The ability effects of one enemy. Nothing stops them.</summary>
public sealed class AbilityEffectManagerForEnemy(EnemyManager manageEnemy) : AbilityEffects
{
    public EnemyManager ManageEnemy => manageEnemy;

    /// <summary>
    /// New effects start as already marked, so they can act at the first turn end.
    /// </summary>
    protected override bool ActsAtFirstUpdate => true;

    public override bool FlashEffectRun(AbilityEffectWork work)
    {
        var logic = manageEnemy.battlemainobj.AbilityLogicManager.GetLogic(work.effect_type);
        logic.Give(manageEnemy, work);
        return logic.IsFlashEffect;
    }

    /// <summary>Whether all conditions of the ability hold now.</summary>
    public bool AbilityTriggerCheck(_SD_EnemyAbilityMaster ability, OrvelBattleMain battleMain, bool isTrickCheckOk)
    {
        if (HasWorkedOnce(ability.ID))
            return false;
        var (terms, situation) = (AbilityTerms.Of(ability), new BattleSituation(battleMain));
        // Only a clear false fails. A trigger that CheckCommon answers with null counts as met.
        for (var i = 0; i < terms.Triggers.Length; i++)
            if (situation.CheckCommon(terms.Triggers[i], terms.TriggerParams[i], moreCombo: isTrickCheckOk ? 1 : 0) == false)
                return false;
        return true;
    }

    /// <summary>
    /// Counts is not asked, so an effect in its last turn still adds to the rate.
    /// </summary>
    public float CalcDamageUpRate() => SumDamage(static x => x > 0);

    public float CalcDamageDownRate() => SumDamage(static x => x < 0);

    /// <summary>Every blow takes exactly one hit point.</summary>
    public bool CheckFixedDamageTaken1(bool isInterruptTurn) => Has(abilityeffectmaster_type_DEFINE.FIXED_DAMAGE_TAKEN, isInterruptTurn);

    /// <summary>No blow hurts.</summary>
    public bool CheckFixedDamageTaken0(bool isInterruptTurn) => Has(abilityeffectmaster_type_DEFINE.FIXED_DAMAGE_TAKEN_0, isInterruptTurn);

    public void CheckIconView(List<bool> buffIconListOnOff)
    {
        // Either effect lights the same icon. Passing true keeps it lit in the last turn of a TURN
        // effect too.
        if (CheckFixedDamageTaken1(true) || CheckFixedDamageTaken0(true))
            buffIconListOnOff[BuffIconViewManager.BUFFICON_NUM_TAKEN_DMG_Down] = true;
    }

    private bool Has(int effectType, bool isInterruptTurn) => Works.Any(x => x.effect_type == effectType && Counts(x, isInterruptTurn));

    private float SumDamage(Func<int, bool> fits) =>
        Works.Where(x => x.effect_type == abilityeffectmaster_type_DEFINE.DAMAGE_UP && fits(x.effect_param)).Sum(static x => x.effect_param) / FieldStatusManager.Whole;
}
