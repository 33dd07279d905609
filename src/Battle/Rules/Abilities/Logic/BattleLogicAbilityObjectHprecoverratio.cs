namespace Orvel.InGame.Ability;

/// <summary>Heals the party by a share of the owner's hit points, or of all.</summary>
public sealed class BattleLogicAbilityObjectHprecoverratio(bool isForAll) : BattleLogicAbilityFlashObject(isForAll)
{
    /// <summary>The hit points are shared, so that only one needs to receive them.</summary>
    public override IEnumerable<PartyMemberCharaManager> ReceiversOf(PartyMemberCharaManager owner) => [owner.parentManager.partyCharas[0]];

    public override int AmountOf(PartyMemberCharaManager owner, AbilityEffectWork work)
    {
        var whole = IsForAll ? owner.parentManager.GetMaxHP() : owner.GetCharaHPMax(false);
        return (int)OrvelBattleMainObj.fieldStatusManagerObj.debuffRecoverDownByChara(owner, (int)((long)whole * work.effect_param / FieldStatusManager.Whole));
    }

    public override void Give(PartyMemberCharaManager receiver, int amount)
    {
        receiver.parentManager.RecoverHP(amount);
        receiver.parentManager.HPViewUpdate();
    }

    /// <summary>Enemies heal by a share of what they have left.</summary>
    public override void Give(EnemyManager enemy, AbilityEffectWork work)
    {
        var healed = (int)((long)enemy.GetNowHP() * work.effect_param / FieldStatusManager.Whole);
        enemy.RecoverHP((int)OrvelBattleMainObj.fieldStatusManagerObj.debuffRecoverDownByEnemy(enemy, healed));
        enemy.HPViewUpdate();
    }
}
