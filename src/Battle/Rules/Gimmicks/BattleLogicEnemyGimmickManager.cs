using Orvel.InGame.Common;
using static Orvel.InGame.EnemyDisturbEffectManager;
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
        AddLogic(SUICIDE, new BattleLogicEnemyGimmickObjectSuicide { StatusType = FIELDSTATUS_SUICIDE });
        AddLogic(SUMMON_ENEMY, new BattleLogicEnemyGimmickObjectSummonEnemy { StatusType = FIELDSTATUS_SUMMON_ENEMY });
        AddLogic(ENEMY_HP_RECOVER, new BattleLogicEnemyGimmickObjectEnemyHPRecover { StatusType = FIELDSTATUS_ENEMY_HP_RECOVER });
        AddLogic(ENEMY_SKILL_RECOVER, new BattleLogicEnemyGimmickObjectEnemySkillRecover { StatusType = FIELDSTATUS_SKILL_RECOVER });
        AddLogic(CHARGE_ATTACK, new BattleLogicEnemyGimmickObjectChargeAttack { StatusType = FIELDSTATUS_CHARGE_ATTACK });
        AddLogic(THEME_BOMB, new BattleLogicEnemyGimmickObjectThemeBomb { StatusType = FIELDSTATUS_THEME_BOMB });

        AddLogic(CROSS_WIND, new BattleLogicEnemyGimmickObjectCrossWind { StatusType = FIELDSTATUS_CROSS_WIND, ShortestWait = 0.5f });
        AddLogic(FOG, new BattleLogicEnemyGimmickObjectFog { StatusType = FIELDSTATUS_FOG, ShortestWait = 0.5f });
        AddLogic(HORIZON_LASER, new BattleLogicEnemyGimmickObjectHorizonLaser { StatusType = FIELDSTATUS_HORIZON_LASER, ShortestWait = 0.5f });
        AddLogic(ROT_BAN, new BattleLogicEnemyGimmickObjectRotBan { StatusType = FIELDSTATUS_ROT_BAN });
        AddLogic(BLOCK_CHANGE, new BattleLogicEnemyGimmickObjectBlockChange { StatusType = FIELDSTATUS_BLOCKCHANGE });
        AddLogic(BLOCK_ONFIRE, new BattleLogicEnemyGimmickObjectTopBlock(isFire: true) { StatusType = FIELDSTATUS_BLOCK_ONFIRE, ShortestWait = 0.5f });
        AddLogic(SNOWSTORM, new BattleLogicEnemyGimmickObjectTopBlock(isFire: false) { StatusType = FIELDSTATUS_SNOWSTORM, ShortestWait = 2.25f });

        AddLogic(FLOATMINE, new BattleLogicEnemyGimmickObjectMine(isBlockKept: false) { StatusType = FIELDSTATUS_FLOATMINE });
        AddLogic(FLOATMINE_NOBLOCKREMOVE, new BattleLogicEnemyGimmickObjectMine(isBlockKept: true) { StatusType = FIELDSTATUS_FLOATMINE });
        AddLogic(MOBILEMINE, new BattleLogicEnemyGimmickObjectMine(isBlockKept: false) { StatusType = FIELDSTATUS_MOBILEMINE });
        AddLogic(MOBILEMINE_NOBLOCKREMOVE, new BattleLogicEnemyGimmickObjectMine(isBlockKept: true) { StatusType = FIELDSTATUS_MOBILEMINE });
        AddLogic(SPINNINGSWORD, new BattleLogicEnemyGimmickObjectSpinningSword { StatusType = FIELDSTATUS_SPINNINGSWORD });
        AddLogic(FIREWALLBALL, new BattleLogicEnemyGimmickObjectFireWallBall { StatusType = FIELDSTATUS_FIREWALLBALL });
        AddLogic(ATTRACTION, new BattleLogicEnemyGimmickObjectForcePoint { StatusType = FIELDSTATUS_ATTRACTION });
        AddLogic(REPULSION, new BattleLogicEnemyGimmickObjectForcePoint { StatusType = FIELDSTATUS_REPULSION });
        AddLogic(LOCKON_FALLBLOCK, new BattleLogicEnemyGimmickObjectLockOnFallBlock { StatusType = FIELDSTATUS_LOCKON_FALLBLOCK });
        AddLogic(BUMPER, new BattleLogicEnemyGimmickObjectBumper { StatusType = FIELDSTATUS_BUMPER });

        AddLogic(ROCK_AVALANCHE, new BattleLogicEnemyGimmickObjectAvalanche(EnemyDisturb.Rock, EnemyDisturb.Rock_02) { StatusType = FIELDSTATUS_ROCK_AVALANCHE });
        AddLogic(ROCK_AVALANCHE_S, new BattleLogicEnemyGimmickObjectAvalanche(EnemyDisturb.Rock, EnemyDisturb.Rock_02) { StatusType = FIELDSTATUS_ROCK_AVALANCHE });
        AddLogic(ICE_AVALANCHE, new BattleLogicEnemyGimmickObjectAvalanche(EnemyDisturb.SnowIce, EnemyDisturb.SnowIce_02) { StatusType = FIELDSTATUS_ICE_AVALANCHE });
        AddLogic(FALLFIREBALL, new BattleLogicEnemyGimmickObjectAvalanche(EnemyDisturb.Fireball, null) { StatusType = FIELDSTATUS_FALLFIREBALL });
        AddLogic(COMET, new BattleLogicEnemyGimmickObjectAvalanche(EnemyDisturb.Comet, EnemyDisturb.Comet_02) { StatusType = FIELDSTATUS_COMET });
        AddLogic(EARTHQUAKE, new BattleLogicEnemyGimmickObjectEarthquake { StatusType = FIELDSTATUS_EARTHQUAKE });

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
