/*
 * Turns each row of skills into one skill record per level, together with the effect records it
 * refers to. AddSkill reads each effect through Effect, which takes the notation apart and lets
 * Aim resolve the target. It then scales the amount with Grown, adds the effect, and has Sentence
 * describe it for the explanation. Effects and skills are linked by IDs computed from chara_id, so
 * the numbers just above each chara_id must be free.
 */
using System.Globalization;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// Active skills have three levels: more power, and larger amounts or, where an effect has none, a lower charge. Each has an extra
/// effect for one situation; one that the skill has anyway becomes stronger by it.
/// </summary>
internal static class SkillRules
{
    private const int Levels = 3;
    private const int Voice = 3200;
    private const string Allies = "の味方";

    public static void Make(MasterContent content)
    {
        var kinds = Kinds(content);
        content.ForEach("skills", row =>
        {
            for (var level = 1; level <= Levels; level++)
                AddSkill(content, row, level, kinds);
        });
    }

    public static RowIndex Kinds(MasterContent content) => content.Index("skill_effects", "name");

    /// <summary>Makes the record of an effect like "ATKアップ:味方全員:15%:3": kind, target, amount, turns.</summary>
    public static _SD_CharaSkillEffectMaster Effect(
        CsvRow row, string column, string text, RowIndex kinds, Names names)
    {
        // Exactly four parts are required; fewer or more end in a fault that names the column.
        if (text.Split(':') is not [var name, var target, var amount, var turns])
            throw row.Fault(column, $"'{text}' is not an effect like ATKアップ:味方全員:15%:3");
        var kind = kinds.Find(row, column, name);
        // A share is kept in hundredths of a percent, as Sentence shows by dividing by 100: 1500
        // reads as 15%. Other amounts are plain numbers, and the part is read as one even where
        // the kind has no amount.
        var share = kind.Text("amount") == "share";
        var (whom, race, attribute, role) = Aim(row, column, target, names);
        return new _SD_CharaSkillEffectMaster
        {
            skill_effect_name = name,
            skilleffect_target = whom,
            skilleffect_target_race = race,
            skilleffect_target_attribute = attribute,
            skilleffect_target_role = role,
            effect_type = kind.Code("effect", typeof(charaskilleffectmaster_effecttype_DEFINE)),
            rate_type = share ? charaskilleffectmaster_ratetype_DEFINE.RATIO
                : kind.Text("amount").Length > 0 ? charaskilleffectmaster_ratetype_DEFINE.NUMBER
                : charaskilleffectmaster_ratetype_DEFINE.NONE,
            skill_param = share ? row.Share(column, amount) : row.Int(column, amount),
            extend_turn = row.Int(column, turns),
        };
    }

    /// <summary>A target by its name, or all members of a race, an attribute or a role, like 火の味方.</summary>
    private static (int Target, int Race, int Attribute, int Role) Aim(CsvRow row, string column, string target, Names names)
    {
        // The value for "any" differs: 0 for race and role, but -1 for attribute. They must not be
        // exchanged.
        const int Any = 0, AnyAttribute = -1;
        if (!target.EndsWith(Allies))
            return (names.Targets.Find(row, column, target), Any, AnyAttribute, Any);
        var kind = target[..^Allies.Length];
        // Tried in the order race, attribute, role, so a name found in two tables counts as the
        // earlier one. 火の味方 leaves 火; if that is no race but an attribute, only the attribute is
        // restricted and the target is CHARAALL.
        return names.Races.TryFind(kind, out var race) ? (EffectTarget.CHARAALL, race, AnyAttribute, Any)
            : names.Attributes.TryFind(kind, out var attribute) ? (EffectTarget.CHARAALL, Any, attribute, Any)
            : (EffectTarget.CHARAALL, Any, AnyAttribute, names.Roles.Find(row, column, kind));
    }

    private static void AddSkill(MasterContent content, CsvRow row, int level, RowIndex kinds)
    {
        var character = row.Int("chara_id");
        // Adds 20 points a level: 100 becomes 120 and then 140.
        var power = row.Int("power") + 20 * (level - 1);
        var charge = row.Int("charge");
        var sentences = new List<string> { $"敵1体に{power}%の威力で攻撃" };
        var effects = new List<int>();
        foreach (var text in row.Words("effects"))
        {
            var (effect, kind) = AddEffect("effects", text);
            // Starts from the row's charge each time, not from the reduced one, so reductions of
            // several effects do not add up and the last one counts. A charge of 10 with 1 less a
            // level is 8 at level 3. The extra effect has no part in this.
            if (kind.Int("charge_a_level") is > 0 and var less)
                charge = row.Int("charge") - less * (level - 1);
            sentences.Add(Sentence(effect, kind, text.Split(':')[1]));
        }
        // Must be copied before the extra effect is made, because AddEffect appends to the same
        // list and the extra would otherwise be among the basic effects too.
        var basic = effects.ToArray();
        var (extra, kindOfExtra) = AddEffect("extra", row.Text("extra"));
        // Effect has already insisted on four parts, so the target at index 1 exists.
        sentences.Add($"【{row.Text("when_text")}】{Sentence(extra, kindOfExtra, row.Text("extra").Split(':')[1])}");
        // Takes the first two values and leaves the rest in kindOfValue; a third goes into the
        // record as the kind of the value, or the default if there is none.
        if (Conditions.Read(content, row, "when", row.Text("when"), typeof(charaskillmaster_trigger_DEFINE)) is not [var trigger, var value, .. var kindOfValue])
            throw row.Fault("when", "needs a code and a value, like TRICKCOMBOOVER:2");
        content.Add(row, new _SD_CharaSkillMaster
        {
            ID = character + level,
            chara_skill_name = row.Text("name"),
            chara_skill_explan = string.Join("。", sentences),
            sp_attack = power,
            action_usecount = charge,
            skill_effect_id = basic,
            add_skill_effect_id = extra.ID,
            add_skill_trigger = trigger,
            add_skill_trigger_param = value,
            add_skill_trigger_paramkind = kindOfValue.FirstOrDefault(),
            skill_icon_id = row.Int("skill_icon_id"),
            voice_id = Voice,
        });

        (_SD_CharaSkillEffectMaster Effect, CsvRow Kind) AddEffect(string column, string text)
        {
            var effect = Effect(row, column, text, kinds, content.Names);
            var kind = kinds.Find(row, column, effect.skill_effect_name);
            // Only shares and points grow. This happens before the caller builds the sentence, so
            // the text shows the grown amount.
            if (kind.Text("amount") is "share" or "points")
                effect.skill_param = Grown(effect.skill_param, level);
            // The tens count the effects from 1 and the last digit is the level: the second effect
            // at level 3 is chara_id + 23. The skills themselves take + 1 to + 3. The count must
            // be read before the effect joins the list.
            effect.ID = character + 10 * (effects.Count + 1) + level;
            effects.Add(effect.ID);
            content.Add(row, effect);
            return (effect, kind);
        }
    }

    /// <summary>
    /// Adds 15% of the first amount a level, not compounded: 1500 becomes 1725 and 1950. Halves
    /// round up for positive amounts, so 30 at level 2 is 34.5 and becomes 35.
    /// </summary>
    private static int Grown(int amount, int level) =>
        (int)Math.Round(amount * (1 + 0.15m * (level - 1)), MidpointRounding.AwayFromZero);

    private static string Sentence(_SD_CharaSkillEffectMaster effect, CsvRow kind, string target)
    {
        var amount = effect.rate_type == charaskilleffectmaster_ratetype_DEFINE.RATIO
            ? (effect.skill_param / 100m).ToString("0.##", CultureInfo.InvariantCulture) + "%"
            : effect.skill_param.ToString(CultureInfo.InvariantCulture);
        // A placeholder that the text lacks is simply not filled, so kinds without an amount need
        // no case of their own. A ratio of 1725 is written 17.25%.
        return kind.Text("text")
            .Replace("{turns}", effect.extend_turn.ToString(CultureInfo.InvariantCulture))
            .Replace("{target}", target)
            .Replace("{amount}", amount);
    }
}
