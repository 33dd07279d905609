using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Hit points that an enemy's skill gives back, to the enemies or to the party.</summary>
public sealed class BattleLogicFieldStatusObjectEnemyHPRecover() : BattleLogicFieldStatusCondition(ConditionType.Buff, BuffIconViewManager.BUFFICON_NUM_HP_Heal_Up)
{
    public override RecoverKind RecoverKind => RecoverKind.Hp;

    public override void RunFieldStatus_Recover(FieldStatusManager manager, FieldStatusManager.FieldStatus status)
    {
        var party = OrvelBattleMainObj.PartyMembersManagerObj;
        var amount = AmountOf(status);
        switch (status.TargetType)
        {
            case EffectTarget.CHARAALL or EffectTarget.PLAYER:
                party.RecoverHP((int)manager.debuffRecoverDownByCharaAll(party, amount));
                break;
            case EffectTarget.CHARA:
                party.RecoverHP((int)(party.GetMember(status.TargetNum) is { } member ? manager.debuffRecoverDownByChara(member, amount) : amount));
                break;
            default:
                RecoverEnemies(manager, status, amount);
                break;
        }
    }

    /// <summary>A share counts from the healer's own hit points.</summary>
    public float AmountOf(FieldStatusManager.FieldStatus status) => status.rateType != FieldStatusManager.RatioRate
        ? status.SettedEffectPower
        : status.SettedEffectPower * (OrvelBattleMainObj.EnemysManagerObj.GetEnemyByManageNum(status.SourceNum)?.GetMaxHP() ?? 0) / FieldStatusManager.Whole;

    private void RecoverEnemies(FieldStatusManager manager, FieldStatusManager.FieldStatus status, float amount)
    {
        foreach (var enemy in OrvelBattleMainObj.EnemysManagerObj.EnemyList)
        {
            if (enemy.isHP0() || !manager.TargetCheckEnemyByFieldStatus(enemy, status))
                continue;
            enemy.RecoverHP((int)manager.debuffRecoverDownByEnemy(enemy, amount));
            enemy.HPViewUpdate();
        }
    }
}
