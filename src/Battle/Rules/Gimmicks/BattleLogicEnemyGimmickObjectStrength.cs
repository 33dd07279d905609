/*
 * Records the status at once but holds back the buff icons until the show reaches the moment for
 * them. The target type picks one of three shows: party, single enemy or all enemies. Each returns
 * its effect controller, or null if none was played, and the caller uses that to decide when the
 * hold on the icons ends.
 */
using Orvel.Masters;
using static Orvel.InGame.EnemyDisturbEffectManager;

namespace Orvel.InGame;

/// <summary>Strengthens or weakens members or enemies for some turns.</summary>
public sealed class BattleLogicEnemyGimmickObjectStrength(bool isDebuff) : BattleLogicEnemyGimmickObjectBase
{
    /// <summary>
    /// Depends only on the kind of change, not on whom it is aimed at.
    /// </summary>
    public override bool CheckDebuffAttack => isDebuff;

    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        Statuses.FieldStatusAdd(status);
        // Every path below has to give this hold back, or the icons would stay held.
        var icons = OrvelBattleMainObj.BuffIconUpdateHolds.Take($"icon of status {StatusType}");
        var show = status.TargetType switch
        {
            EffectTarget.CHARAALL or EffectTarget.PLAYER => ShowOnParty(),
            EffectTarget.SELF or EffectTarget.ENEMY => ShowOnEnemy(status.TargetNum),
            _ => ShowOnEnemies(),
        };
        // Without a show the moment for the icons never comes, so the hold ends here.
        if (show == null)
            icons.Dispose();
        else
            show.At(DisturbMoment.BuffIconActive, icons.Dispose);
    }

    /// <summary>
    /// Two steps: the skill effect over the party's position first, then the effect on the members.
    /// The caller adds the icon moment to the same controller.
    /// </summary>
    private DisturbEffectControllerBase? ShowOnParty() => Play(isDebuff ? EnemyDisturb.Debuff_All : EnemyDisturb.Buff_ToEnemy_All)
        ?.At(DisturbMoment.ActiveEffectStart, () => OrvelBattleMainObj.uimanager.SkillEffectToPlayerPositionManager.PlaySkillEffect(
            isDebuff ? SkillEffectToPlayerPositionManager.SkillType.debuff_all : SkillEffectToPlayerPositionManager.SkillType.buff_all))
        .At(DisturbMoment.EffectStart, () => OrvelBattleMainObj.PartyMembersManagerObj.ShowEffectAll(isDebuff ? CharacterEffect.Debuff : CharacterEffect.Buff));

    private DisturbEffectControllerBase? ShowOnEnemy(int number)
    {
        // Looked up once, before the show starts. If there is no such enemy, the show still runs
        // and reaches the icon moment, only without effects on a body.
        var target = OrvelBattleMainObj.EnemysManagerObj.GetEnemyByManageNum(number)?.EnemyForEffectObj;
        return Play(isDebuff ? EnemyDisturb.Debuff_ToEnemy_Single : EnemyDisturb.Buff_ToEnemy_Single)
            ?.At(DisturbMoment.ActiveEffectStart, () => target?.PlayEffect(isDebuff ? EnemyEffect.debuffActive : EnemyEffect.buffActive))
            .At(DisturbMoment.EffectStart, () => target?.PlayEffect(isDebuff ? EnemyEffect.debuffEffect : EnemyEffect.buffEffect));
    }

    /// <summary>
    /// Unlike the single case it looks up no target; the enemy manager plays the second step on its
    /// enemies.
    /// </summary>
    private DisturbEffectControllerBase? ShowOnEnemies() => Play(isDebuff ? EnemyDisturb.Debuff_ToEnemy_All : EnemyDisturb.Buff_ToEnemy_All)
        ?.At(DisturbMoment.ActiveEffectStart, () => OrvelBattleMainObj.uimanager.SkillEffectToEnemyPositionManager.PlaySkillEffect(
            isDebuff ? SkillEffectToEnemyPositionManager.SkillType.debuff_all_active : SkillEffectToEnemyPositionManager.SkillType.skill_buff_all_active))
        .At(DisturbMoment.EffectStart, () => OrvelBattleMainObj.EnemysManagerObj.PlayEffectAll(isDebuff ? EnemyEffect.debuffEffect : EnemyEffect.buffEffect));
}
