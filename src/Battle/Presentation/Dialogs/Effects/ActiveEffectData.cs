using Orvel.Game;

namespace Orvel.InGame;

/// <summary>An effect in force: its name, what it does, and how long.</summary>
/// <param name="Turns">Turns left; 0 for an effect that does not count them.</param>
/// <param name="IsBuff">It helps the party.</param>
public sealed record ActiveEffectData(string Name, string Detail, int Turns, bool IsBuff)
{
    private const string Disturbances = "妨害";

    /// <summary>What troubles the field, then all members with what helps and harms them, and what they have done for the field; each group under its title.</summary>
    public static IEnumerable<(string Title, ActiveEffectData[] Effects)> List(OrvelBattleMain battle)
    {
        var statuses = battle.fieldStatusManagerObj;
        var fever = (battle as CoopOrvelBattleMain)?.FeverConditionManager.FeverFieldStatusList ?? [];
        yield return (Disturbances, Sort(statuses.Disturbances.Select(static x => Of(x, isBuff: false))));
        foreach (var member in battle.GetResultExpMembers().OfType<PartyMemberCharaManager>())
            yield return (member.GetCharaSDData.name, Sort(statuses.FieldStatusList
                .Where(x => x.EffectTurn > 0 && statuses.isCondition(x) && statuses.TargetCheckCharaByFieldStatus(member, x))
                .Select(x => Of(x, statuses.CheckEffect_BuffParamUp(x)) is var effect && fever.Contains(x) ? effect with { Name = DefineTexts.COOP_ACTIVE_FEVER_NAME } : effect)
                .Concat(statuses.FieldStatusList.Where(x => IsHelp(x) && x.SourceNum == member.manageNum && statuses.IsOnField(x)).Select(static x => Of(x, isBuff: true)))
                .Concat(member.badStatusEffectManagerObj.Works.DistinctBy(static x => x.sddata.type_id).Select(Of))));
    }

    private static bool IsHelp(FieldStatusManager.FieldStatus status) => status.SourceType == FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_PLAYER;

    /// <summary>Help first, and what ends soon before what lasts.</summary>
    private static ActiveEffectData[] Sort(IEnumerable<ActiveEffectData> effects) =>
        [.. effects.OrderByDescending(static x => x.IsBuff).ThenBy(static x => x.Turns > 0 ? x.Turns : int.MaxValue)];

    private static ActiveEffectData Of(FieldStatusManager.FieldStatus status, bool isBuff)
    {
        var masters = MasterDataStore.Instance;
        var (name, detail) = status.SourceType is FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_PLAYER or FieldStatusManager.FieldStatus.FIELD_SOURCETYPE_MATCHPLAYER
            ? (masters.GetCharaSkillData(status.EffectSourceID)?.chara_skill_name, masters.GetCharaSkillEffectData(status.skillEffectID)?.skill_effect_name)
            : masters.GetEnemySkillData(status.EffectSourceID) is { } skill ? (skill.enemy_skill_name_short, skill.explain_text) : default;
        return new ActiveEffectData(name ?? "", detail ?? "", status.EffectTurn, isBuff);
    }

    private static ActiveEffectData Of(BadStatusEffectWork ailment) =>
        new(ailment.sddata.name, MasterDataStore.Instance.GetEnemySkillData(ailment.sourceEnemySkillID)?.explain_text ?? "", ailment.effect_turn, IsBuff: false);
}
