namespace Orvel.InGame;

/// <summary>Charges the party's skills; a gift of some enemies.</summary>
public sealed class BattleLogicEnemyGimmickObjectEnemySkillRecover : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        OrvelBattleMainObj.PlaySEMain("se_status_heal_01");
        OrvelBattleMainObj.uimanager.PlayerSkillEffectAnimManager.PlaySkillGuageAddAnimationByEnemy(() =>
        {
            OrvelBattleMainObj.PlaySEMain("se_status_heal_02");
            foreach (var member in OrvelBattleMainObj.PartyMembersManagerObj.partyCharas)
                if (effect.Data.skilleffect_target_race == 0 || member.GetCharaSDData.race == effect.Data.skilleffect_target_race)
                    member.ChargeSkill(effect.Value(0));
        }, Controller.WaitForDisturbance("a charge of skills"));
    }
}
