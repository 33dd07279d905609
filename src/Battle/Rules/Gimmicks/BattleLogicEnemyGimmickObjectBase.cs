using System.Collections;
using Orvel.Engine;
using Orvel.InGame.Common;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>What an effect of an enemy's skill does. Most place a field status and show how it comes.</summary>
public class BattleLogicEnemyGimmickObjectBase : BattleLogicObjectTemplate<int>
{
    /// <summary>The field status that it places; 0 for none.</summary>
    public int StatusType { get; init; }

    /// <summary>Seconds that the enemies' turn takes for it, even if its show is over sooner.</summary>
    public float ShortestWait { get; init; }

    /// <summary>It weakens somebody.</summary>
    public virtual bool CheckDebuffAttack => false;

    /// <summary>The enemy strikes, and whether it does so without a word.</summary>
    public virtual bool IsAttack => false;
    public virtual bool IsNameless => false;

    protected OrvelBattleEnemyActionController Controller => OrvelBattleMainObj.enemyActionController;

    protected FieldStatusManager Statuses => OrvelBattleMainObj.fieldStatusManagerObj;

    public virtual void SetDisturbStatusForEnemy(EnemySkillEffect effect, EnemyManager enemy, EnemyAction action)
    {
        if (StatusType == 0)
        {
            if (effect.Data.effect_type != enemygimmick_skilleffectmaster_effecttype_DEFINE.NONE)
                Log.Warning($"The effect {effect.Data.effect_type} of an enemy's skill does nothing: BattleLogicEnemyGimmickManager has no line for it.");
            return;
        }
        SetDisturbStatusTypeSettingMoment(action);
        foreach (var status in MakeStatuses(enemy, effect))
            Start(BeginWhenNamed(status, effect, action.characountForDelay));
        if (CheckDebuffAttack)
            enemy.PlaySkillDebuffAttackVoice();
        else
            enemy.PlaySkillAttackVoice();
    }

    /// <summary>Mostly one.</summary>
    protected virtual IEnumerable<FieldStatusManager.FieldStatus> MakeStatuses(EnemyManager enemy, EnemySkillEffect effect) =>
        [Controller.SetDisturbStatusBaseSettingByEnemy(enemy, effect, StatusType)];

    /// <summary>At once: what the enemies' turn must wait for.</summary>
    protected virtual void SetDisturbStatusTypeSettingMoment(EnemyAction action) => action.enemyAttackWait = Math.Max(action.enemyAttackWait, ShortestWait);

    /// <summary>When the skill's name has been shown: the status begins.</summary>
    protected virtual void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay) { }

    /// <summary>Shows a disturbance; the enemies' turn waits until the field lights up again.</summary>
    protected DisturbEffectControllerBase? Play(EnemyDisturbEffectManager.EnemyDisturb kind)
    {
        var release = Controller.WaitForDisturbance(kind.ToString());
        if (OrvelBattleMainObj.uimanager.EnemyDisturbEffectManager is { } effects)
            return effects.Play(kind, isOneShot: true, release);
        release();
        return null;
    }

    protected void ShakeCamera(string clip)
    {
        if (!OrvelBattleMainObj.isMatchMode)
            OrvelBattleMainObj.CameraMoveObj.m_MainCameraMng.PlayCameraShakeAnime(clip);
    }

    private IEnumerator BeginWhenNamed(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        using var hold = Controller.DisturbHolds.Take($"begin of status {StatusType}");
        while (OrvelBattleMainObj.EnemyDisturbNameViewsManagerObj.isDisturbStartWait())
            yield return null;
        SetDisturbStatusTypeSettingBase(status, effect, characountForDelay);
    }
}
