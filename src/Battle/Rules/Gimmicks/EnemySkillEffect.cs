using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>One effect of an enemy's skill with its values.</summary>
/// <param name="Number">Its place in the skill.</param>
public sealed record EnemySkillEffect(_SD_EnemyGimmick_SkillEffectMaster Data, IReadOnlyList<_SD_EnemySkillEffectValueMaster> Values, int Number)
{
    public static EnemySkillEffect? Find(int id, int number) => MasterDataStore.Instance is var masters && masters.GetEnemyGimmickSkillEffectData(id) is { } effect
        ? new EnemySkillEffect(effect, [.. masters.GetEnemySkillEffectValueData_FromeffectID(id).OrderBy(static x => x.value_order)], number) : null;

    /// <summary>A value that the tables lack is 0.</summary>
    public int Value(int index) => index < Values.Count ? Values[index].value : 0;

    public int RateType(int index) => index < Values.Count ? Values[index].rate_type : 0;
}
