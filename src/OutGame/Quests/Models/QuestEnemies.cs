using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Whom a quest sends against the player, and what they do.</summary>
public static class QuestEnemies
{
    /// <summary>Each kind once, in the order of the waves.</summary>
    public static _SD_EnemyMaster[] Of(_SD_QuestMaster quest)
    {
        var masters = MasterDataStore.Instance;
        return
        [
            .. masters.GetEnemyIdsOfWaves(quest.enemy_wave_id)
                .Select(masters.GetEnemyData)
                .OfType<_SD_EnemyMaster>()
                .DistinctBy(static enemy => enemy.gra_id),
        ];
    }

    /// <summary>All their skills but plain blows, each once; the greatest order and number first.</summary>
    public static _SD_EnemySkillMaster[] SkillsOf(IEnumerable<_SD_EnemyMaster> enemies)
    {
        var masters = MasterDataStore.Instance;
        return
        [
            .. enemies
                .SelectMany(enemy => masters.GetEnemySkillIds(enemy.ID))
                .Distinct()
                .Select(masters.GetEnemySkillData)
                .OfType<_SD_EnemySkillMaster>()
                .Where(static skill => !IsPlainBlow(skill))
                .OrderByDescending(static skill => (skill.display_order, skill.ID)),
        ];
    }

    private static bool IsPlainBlow(_SD_EnemySkillMaster skill) => skill.skill_effect_id
        .Where(static id => id != 0)
        .All(static id => MasterDataStore.Instance.GetEnemyGimmickSkillEffectData(id)?.effect_type == enemygimmick_skilleffectmaster_effecttype_DEFINE.ENEMY_ATTACK);
}
