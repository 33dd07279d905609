using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Effects over all enemies; the prefab has an object of each name.</summary>
public sealed class SkillEffectToEnemyPositionManager : EffectPlacer
{
    public enum SkillType
    {
        poison_active, sleep_active, ban_active, debuff_all_active, recovery_all_active, cdtn_recovery_all_active, skill_buff_all_active,
    }

    public void PlaySkillEffect(SkillType type) => Light(Object.Child(type.ToString()));
}
