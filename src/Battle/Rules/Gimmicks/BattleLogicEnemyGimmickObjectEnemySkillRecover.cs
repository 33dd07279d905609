/*
 * Plays the gauge animation and charges the members from its callback, while the battle waits
 * under the release handed to the same animation.
 */
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Charges the party's skills; a gift of some enemies.</summary>
public sealed class BattleLogicEnemyGimmickObjectEnemySkillRecover : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        OrvelBattleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_RECOVER_START);
        OrvelBattleMainObj.uimanager.PlayerSkillEffectAnimManager.PlaySkillGuageAddAnimationByEnemy(() =>
        {
            OrvelBattleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_SKILLGAUGEADD);
            // Race 0 in the table means everyone; any other number charges only members of that
            // race. The amount is the first value, or 0 if the table has none.
            foreach (var member in OrvelBattleMainObj.PartyMembersManagerObj.partyCharas)
                if (effect.Data.skilleffect_target_race == 0 || member.GetCharaSDData.race == effect.Data.skilleffect_target_race)
                    member.ChargeSkill(effect.Value(0));
        }, Controller.WaitForDisturbance("a charge of skills"));
    }
}
