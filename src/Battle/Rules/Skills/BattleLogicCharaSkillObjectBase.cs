using Orvel.InGame.Common;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>What an effect of an active skill becomes.</summary>
public class BattleLogicCharaSkillObjectBase : BattleLogicObjectTemplate<int>
{
    /// <summary>The field status that it places; 0 for none.</summary>
    public int StatusType { get; init; }

    /// <summary>An additional effect of the same type only adds its power.</summary>
    public bool IsPowerAdded { get; init; }

    /// <summary>Acts before the skill's blow, not after it.</summary>
    public bool IsBeforeDamage { get; init; }

    /// <summary>Acts once; its status is not kept.</summary>
    public bool IsOnlyOnce { get; init; }

    /// <summary>Still acts when the battle is decided.</summary>
    public virtual bool ActsWhenSettled => false;

    public virtual bool CheckEffectType_NoTurn(_SD_CharaSkillEffectMaster effect) => IsOnlyOnce;

    /// <summary>What happens at once, besides the status.</summary>
    public virtual void Run(PartyMemberCharaManager user, _SD_CharaSkillEffectMaster effect) { }

    /// <summary>The enemies that the effect strikes: those of its kind, or the one that the skill has aimed at.</summary>
    protected List<EnemyManager> ChooseEnemies(_SD_CharaSkillEffectMaster effect) => effect.skilleffect_target switch
    {
        EffectTarget.ENEMYALL => [.. OrvelBattleMainObj.EnemysManagerObj.GetEnemyAliveList().Where(x => x.Matches(effect.skilleffect_target_race, effect.skilleffect_target_attribute))],
        EffectTarget.ENEMY => OrvelBattleMainObj.EnemysManagerObj.GetEnemyByManageNum(OrvelBattleMainObj.SkillEffect_TargetTypeEnemyChoice()) is { } enemy ? [enemy] : [],
        _ => [],
    };
}
