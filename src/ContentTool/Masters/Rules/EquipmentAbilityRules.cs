/*
 * Turns each row of equipment_abilities into an effect record and an ability record with the same
 * id, the second pointing to the first. Each word of effects and triggers is read into an array of
 * numbers, and Column turns these arrays into parallel lists, in which one index belongs to one
 * effect or trigger. EquipmentRules uses ByPiece to find the abilities of a piece by its name.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Abilities that belong to one piece of equipment. They have no levels, but may do several things.</summary>
internal static class EquipmentAbilityRules
{
    public static void Make(MasterContent content) => content.ForEach("equipment_abilities", row =>
    {
        var effects = Read("effects", typeof(abilityeffectmaster_type_DEFINE));
        var triggers = Read("triggers", typeof(charaabilitymaster_trigger_DEFINE));
        content.Add(row, new _SD_AbilityEffectMaster
        {
            ID = row.Int("id"),
            ability_effect_name = row.Text("name"),
            ability_effect = Column(effects, 0),
            ability_param = Column(effects, 1),
            ability_param_ex1 = Column(effects, 2),
            ability_param_ex2 = Column(effects, 3),
        });
        content.Add(row, new _SD_CharaAbilityMaster
        {
            ID = row.Int("id"),
            ability_name = row.Text("name"),
            ability_effect_id = row.Int("id"),
            ability_timing = row.Code("timing", typeof(charaabilitymaster_timing_DEFINE)),
            ability_duration = row.Code("duration", typeof(charaabilitymaster_duration_DEFINE)),
            ability_duration_param = row.Int("turns"),
            trigger = Column(triggers, 0),
            trigger_param = Column(triggers, 1),
            trigger_type = Column(triggers, 2),
            gra_panel_id = row.Int("icon"),
            chara_ability_explan = row.Text("text"),
        });

        int[][] Read(string column, Type codes) => Array.ConvertAll(row.Words(column), word => Conditions.Read(content, row, column, word, codes));
    });

    /// <summary>The abilities of a piece, in the order in which it receives them.</summary>
    public static ILookup<string, int> ByPiece(MasterContent content) =>
        content.Rows("equipment_abilities").ToLookup(row => row.Text("piece"), row => row.Int("id"));

    /// <summary>
    /// Words may hold different numbers of values. A missing one becomes 0 instead of being left
    /// out, because the lists would otherwise shift against each other: [5, 20] and [7] give [20,
    /// 0] for place 1.
    /// </summary>
    private static int[] Column(int[][] read, int place) => Array.ConvertAll(read, values => values.ElementAtOrDefault(place));
}
