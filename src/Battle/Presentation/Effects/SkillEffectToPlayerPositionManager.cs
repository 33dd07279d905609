using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Effects over the whole party; the prefab has an object of each name.</summary>
public sealed class SkillEffectToPlayerPositionManager : EffectPlacer
{
    /// <summary>By the kind of the attack.</summary>
    private readonly List<SceneObject> _enemyAttackEffects = [];

    public enum SkillType
    {
        poison, sleep, ban, ban_all, buff_all, debuff_all, recovery_all, cdtn_recovery_all, cursed, paralyzed, frightened, nihility, confused, feeble,
        skillrecovery_all, electric, bleeding, theme_bomb_character,
    }

    public void PlaySkillEffect(SkillType type) => Light(Object.Child(type.ToString()));

    public void PlayEnemyAttackEffect(int attackType) => Light(_enemyAttackEffects[attackType >= 0 && attackType < _enemyAttackEffects.Count ? attackType : 0]);
}
