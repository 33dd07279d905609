using Orvel.InGame.Common;
using static Orvel.InGame.FieldStatusManager.FieldStatus;
using static Orvel.Masters.enemygimmick_skilleffectmaster_effecttype_DEFINE;

namespace Orvel.InGame;

/// <summary>The effects of enemies' skills. One without a line here says so in the log and holds nobody up.</summary>
public sealed class BattleLogicEnemyGimmickManager : BattleLogicTemplate<int, BattleLogicEnemyGimmickObjectBase>
{
    protected override void SetupLogic()
    {
        AddLogic(ENEMY_ATTACK, new BattleLogicEnemyGimmickObjectEnemyAttack());
        AddLogic(DAMAGE, new BattleLogicEnemyGimmickObjectDirectDamage());
        AddLogic(FINISH_ATTACK, new BattleLogicEnemyGimmickObjectFinishAttack());
        AddLogic(CROSS_WIND, new BattleLogicEnemyGimmickObjectCrossWind { StatusType = FIELDSTATUS_CROSS_WIND });
        AddLogic(BLOCK_CHANGE, new BattleLogicEnemyGimmickObjectBlockChange { StatusType = FIELDSTATUS_BLOCKCHANGE });
        AddLogic(CHARGE_ATTACK, new BattleLogicEnemyGimmickObjectChargeAttack { StatusType = FIELDSTATUS_CHARGE_ATTACK });

        AddStrength(ATTACKUP, FIELDSTATUS_ATTACKUP);
        AddStrength(DAMAGE_UP, FIELDSTATUS_NEWBUFF_DAMAGEUP);
        AddStrength(TAKEN_DAMAGE_DOWN, FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN);
        AddWeakness(ATTACKDOWN, FIELDSTATUS_ATTACKDOWN);
        AddWeakness(DEBUFF_DAMAGEUP, FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP);
        AddWeakness(DEBUFF_TAKEN_DAMAGE_UP, FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP);
        AddWeakness(DEBUFF_RECOVERDOWN, FIELDSTATUS_DEBUFF_RECOVERDOWN);
        AddWeakness(DEBUFF_DAMAGE_DOWN, FIELDSTATUS_NEWBUFF_DAMAGEDOWN);
        AddWeakness(DEBUFF_FORCEDAMAGE_DOWN, FIELDSTATUS_NEWBUFF_FORCEDAMAGEDOWN);
        AddWeakness(TRICK_ATTACK_DOWN, FIELDSTATUS_TRICK_ATTACK_DOWN);
    }

    private void AddStrength(int effectType, int statusType) => AddLogic(effectType, new BattleLogicEnemyGimmickObjectStrength(isDebuff: false) { StatusType = statusType });

    private void AddWeakness(int effectType, int statusType) => AddLogic(effectType, new BattleLogicEnemyGimmickObjectStrength(isDebuff: true) { StatusType = statusType });
}
