/*
 * Turns the steps of enemy cycles into skill records with their effects and values. The
 * constructor adds the skills whose values are plain numbers or percentages, under their own ids.
 * Find adds the others when an enemy needs them, under ids that carry the level, and gets the ids
 * of summoned enemies through a delegate from its caller. Both ways end in Make, which writes the
 * skill, its effect and its values.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// The skills of enemies, known by the keys in their cycles. Most are the same for every enemy; one that asks
/// for a share of its owner's HP or calls for help is made anew for each level.
/// </summary>
internal sealed class EnemySkills
{
    private const string ShareOfHp = "HP*", Digits = "0123456789";

    private readonly MasterContent _content;
    private readonly RowIndex _skills;
    private readonly HashSet<(int Id, int Hp)> _made = [];

    public EnemySkills(MasterContent content)
    {
        _content = content;
        _skills = content.Index("enemy_skills", "key");
        content.ForEach("enemy_skills", row =>
        {
            // The delegate is only a guard: Value calls it for values that are not fixed, and a
            // skill that has one is left to Find.
            if (!DependsOnOwner(row))
                Make(row, row.Int("id"), _ => throw row.Fault("values", "needs an owner"));
        });
    }

    /// <summary>A step of a cycle: a skill's key, and after how many turns it comes.</summary>
    public (string Key, string Turns) Split(string step)
    {
        // The longest beginning that is a known key wins, with at least one character left for the
        // turns. If A and A1 are both keys, A13 is A1 after 3 turns; if only A is, it is A after
        // 13. When no key fits, the digits at the end are cut off, so that the later search can
        // report the rest as unknown.
        var end = Enumerable.Range(1, step.Length - 1).LastOrDefault(x => _skills.Has(step[..x]), step.AsSpan().TrimEnd(Digits).Length);
        return (step[..end], step[end..]);
    }

    public bool Summons(CsvRow enemy, string key) =>
        _skills.Find(enemy, "cycle", key).Code("effect", typeof(enemygimmick_skilleffectmaster_effecttype_DEFINE))
            == enemygimmick_skilleffectmaster_effecttype_DEFINE.SUMMON_ENEMY;

    /// <param name="helper">Gives the id of an enemy that is called for help.</param>
    public int Find(CsvRow enemy, string key, int hp, int level, Func<CsvRow, int, int> helper)
    {
        var row = _skills.Find(enemy, "cycle", key);
        if (!DependsOnOwner(row))
            return row.Int("id");

        // Skill 205 at level 30 becomes 205030, which keeps the levels of one skill apart as long
        // as they stay below 1000.
        var id = row.Int("id") * 1000 + level;
        // The pair is noted before Make runs, because the helper made on the way may carry this
        // same skill at the same level and HP and must find it taken.
        if (_made.Add((id, hp)))
        {
            // HP*5% for an owner with 20,000 HP is 20,000 × 500 / 10,000 = 1000, with any fraction
            // dropped. The product is taken as long because it can pass the range of int from
            // about 215,000 HP on. Any other value here is the name of an enemy, and its id
            // becomes the value.
            Make(row, id, value => value.StartsWith(ShareOfHp)
                ? (int)((long)hp * row.Share("values", value[ShareOfHp.Length..]) / 10000)
                : helper(row, _content.Names.Enemies.Find(row, "values", value)));
        }
        return id;
    }

    /// <summary>
    /// A skill without values counts as independent, since All is true for an empty list.
    /// </summary>
    private static bool DependsOnOwner(CsvRow row) => !row.Words("values").All(IsFixed);

    /// <summary>
    /// HP*5% also ends in a percent sign, so its beginning has to be ruled out separately.
    /// </summary>
    private static bool IsFixed(string value) =>
        int.TryParse(value, out _) || value.EndsWith('%') && !value.StartsWith(ShareOfHp);

    /// <summary>
    /// The skill and its effect share the id, and the values append their place to it: the second
    /// value of 205030 is 2050302. An eleventh value would meet the first one of the next id.
    /// </summary>
    private void Make(CsvRow row, int id, Func<string, int> ownersValue)
    {
        _content.Add(row, new _SD_EnemySkillMaster
        {
            ID = id,
            enemy_skill_name = row.Text("name"),
            enemy_skill_name_short = row.Text("name"),
            explain_text = row.Text("text"),
            skill_effect_id = [id],
            badstatus_effect_id = _content.Names.Ailments.FindAll(row, "ailment"),
            icon_id = row.Int("icon"),
        });
        _content.Add(row, new _SD_EnemyGimmick_SkillEffectMaster
        {
            ID = id,
            skill_effect_name = row.Text("name"),
            skilleffect_target = row.Code("target", typeof(enemygimmick_skilleffectmaster_taget_DEFINE)),
            effect_type = row.Code("effect", typeof(enemygimmick_skilleffectmaster_effecttype_DEFINE)),
            extend_turn = row.Int("turns"),
        });
        var order = 0;
        foreach (var text in row.Words("values"))
        {
            order++;
            var (rateType, value) = Value(row, text, ownersValue);
            _content.Add(row, new _SD_EnemySkillEffectValueMaster
            {
                ID = id * 10 + order,
                skill_effect_id = id,
                value_order = order,
                rate_type = rateType,
                value = value,
            });
        }
    }

    /// <summary>
    /// Amounts of HP and ids of helpers both go out as plain numbers; only a written percentage is
    /// marked as a share.
    /// </summary>
    private static (int RateType, int Value) Value(CsvRow row, string text, Func<string, int> ownersValue) =>
        !IsFixed(text) ? (Rate.Number, ownersValue(text))
        : text.EndsWith('%') ? (Rate.Share, row.Share("values", text))
        : (Rate.Number, row.Int("values", text));

    private static class Rate
    {
        public const int Number = 0;
        public const int Share = 1;
    }
}
