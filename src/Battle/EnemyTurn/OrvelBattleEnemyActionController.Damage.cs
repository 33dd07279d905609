namespace Orvel.InGame;

/// <summary>What enemies' blows take from the party. A blow is armed first and lands when the show says so.</summary>
public partial class OrvelBattleEnemyActionController
{
    private const int SpreadSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_ENEMYNORMALDAMAGEATTACKRAND, SmallestSpread = 10000, SpreadEnd = 10100;

    private readonly List<Action> _armedHits = [];

    /// <summary>The attack of an enemy, against the whole party.</summary>
    public void SetDisturbEnemyAttackDamageSetting(EnemyManager enemy, EnemyAction action)
    {
        var members = Party.partyCharas;
        if (members.Count == 0)
            return;
        var rate = CalcDamageChangeRateByEnemyAttack(enemy, out var isFear);
        var power = enemy.GetEnemyData.attack_power * (enemy.IsChargeAttackActivated ? enemy.ChargeAttackMultiplier : 1);
        var attribute = enemy.GetEnemyData.attribute;
        var (damage, advantage) = (0f, 0f);
        foreach (var member in members)
        {
            var factor = OrvelBattlePlayerActionController.PlayerAttackAtributeCompati(attribute, member.GetCharaSDData.attribute);
            advantage += factor;
            damage += rate * power * factor * member.abilityEffectManagerObj.CalcTakenDamageDownRatioFromAttributeResistance(attribute, false);
        }
        var spread = battleMain.isDamageCalcRandom ? battleMain.RandamRangeForMultiInt(SmallestSpread, SpreadEnd, action.characountForDelay + SpreadSeed) : SmallestSpread;
        SetDisturbDirectDamageSetting(action, damage / members.Count * spread / SmallestSpread, CalcData.TextTypeOf(advantage / members.Count), isFear);
    }

    /// <summary>How abilities and statuses of both sides change an enemy's damage.</summary>
    public float CalcDamageChangeRateByEnemyAttack(EnemyManager enemy, out bool isFear)
    {
        var statuses = battleMain.fieldStatusManagerObj;
        var partyRate = Party.CheckEnemyAttackDamageUpRate();
        isFear = partyRate != 1;
        return (1 + enemy.abilityEffectManagerObj.CalcDamageUpRate() + statuses.buffDamageUpByEnemyRate(enemy))
            * Math.Max(FieldStatusManager.SmallestShare, 1 + enemy.abilityEffectManagerObj.CalcDamageDownRate() + statuses.debuffDamageDownByEnemyRate(enemy))
            * partyRate;
    }

    /// <summary>Arms a blow; the turn waits until it has landed and been shown.</summary>
    public void SetDisturbDirectDamageSetting(EnemyAction action, float damage, int textType, bool isFear)
    {
        var hold = battleMain.DamageDealtHolds.Take("an enemy's blow");
        damage *= Party.CalcDamageUpDownRate(false);
        _armedHits.Add(() =>
        {
            Party.DamageHP(damage, PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE, attackDamageTextType: textType, isattackDamageFear: isFear);
            hold.Dispose();
        });
        action.enemyAttackWait = Math.Max(action.enemyAttackWait, EnemyManager.ENEMYONE_ATTACK_DELAY * action.characountForDelay + EnemyManager.AttackMoveTimeAll);
    }

    /// <summary>The moment of the blow: everything that is armed lands.</summary>
    public void PlayerDamageEffectPlay()
    {
        var hits = _armedHits.ToArray();
        _armedHits.Clear();
        foreach (var hit in hits)
            hit();
    }
}
