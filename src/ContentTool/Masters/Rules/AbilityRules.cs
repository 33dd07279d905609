/*
 * Expands each row of abilities into five levels, each an effect record and an ability record that
 * share one id and are linked by it. Cells hold one value for all levels or one for each. Find
 * goes the other way, from a written family and level to the id, and CharacterRules uses it to
 * fill the ability slots.
 */
using System.Globalization;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>A family of abilities has five levels; level n has the id of the family + n.</summary>
internal static class AbilityRules
{
    private const int Levels = 5;

    public static void Make(MasterContent content) => content.ForEach("abilities", row =>
    {
        for (var level = 1; level <= Levels; level++)
            AddLevel(content, row, level);
    });

    /// <summary>Finds an ability by family and level, like 攻めの心得2.</summary>
    public static int Find(CsvRow row, string column, Names names)
    {
        var text = row.Text(column);
        // Level 5 is refused because a character's slot also takes the next level, which must
        // exist. For a family with id 100, a final 2 gives 102.
        return text.Length > 0 && text[^1] is >= '1' and <= '4'
            ? names.Abilities.Find(row, column, text[..^1]) + (text[^1] - '0')
            : throw row.Fault(column, $"'{text}' does not end with a level from 1 to 4");
    }

    private static void AddLevel(MasterContent content, CsvRow row, int level)
    {
        // Family 100 fills 101 to 105, so the ids of families must lie at least 5 apart.
        var id = row.Int("id") + level;
        var value = AtLevel("value");
        var most = AtLevel("most");
        var trigger = AtLevel("trigger_value");
        // ability_param_ex1 has two uses: the attribute or race in "against" if there is one, else
        // the "most" value. With both written, "most" reaches only the text.
        content.Add(row, new _SD_AbilityEffectMaster
        {
            ID = id,
            ability_effect_name = row.Text("name"),
            ability_effect = [row.Code("effect", typeof(abilityeffectmaster_type_DEFINE))],
            ability_param = [value],
            ability_param_ex1 = [Against() ?? most],
            ability_param_ex2 = [row.Int("reached_at")],
        });
        content.Add(row, new _SD_CharaAbilityMaster
        {
            ID = id,
            ability_name = row.Text("name"),
            ability_effect_id = id,
            ability_timing = row.Code("timing", typeof(charaabilitymaster_timing_DEFINE)),
            ability_duration = row.Code("duration", typeof(charaabilitymaster_duration_DEFINE)),
            ability_duration_param = row.Int("turns"),
            trigger = [row.Code("trigger", typeof(charaabilitymaster_trigger_DEFINE))],
            trigger_param = [trigger],
            trigger_type = [0],
            gra_panel_id = row.Int("icon"),
            chara_ability_explan = row.Text("text")
                .Replace("{share}", Percent(value))
                .Replace("{most}", Percent(most))
                .Replace("{value}", value.ToString(CultureInfo.InvariantCulture))
                .Replace("{trigger}", trigger.ToString(CultureInfo.InvariantCulture)),
        });

        // An empty cell counts as 0 and a single value holds for every level; of five values,
        // level 3 takes values[2]. Any other count is a fault.
        int AtLevel(string column) => row.Ints(column) switch
        {
            [] => 0,
            [var always] => always,
            { Length: Levels } values => values[level - 1],
            _ => throw row.Fault(column, $"needs one value, or {Levels}, one a level"),
        };

        // Null for an empty cell lets the caller fall back to "most". Attributes are tried first,
        // so an unknown name is reported as a missing race.
        int? Against()
        {
            var name = row.Text("against");
            return name.Length == 0 ? null
                : content.Names.Attributes.TryFind(name, out var attribute) ? attribute
                : content.Names.Races.Find(row, "against");
        }
    }

    /// <summary>
    /// Takes hundredths of a percent and drops the sign: 1250 becomes "12.5" and -500 becomes "5",
    /// so the ability's text has to say whether it is a gain or a loss.
    /// </summary>
    private static string Percent(int share) => (Math.Abs(share) / 100m).ToString("0.##", CultureInfo.InvariantCulture);
}
