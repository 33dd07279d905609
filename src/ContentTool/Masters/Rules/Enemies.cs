using System.Globalization;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Enemies exist at the levels at which a battle asks for them: 1,000,000 + kind × 1,000 + level.</summary>
internal sealed class Enemies(MasterContent content)
{
    private readonly EnemySkills _skills = new(content);
    private readonly Dictionary<int, CsvRow> _kinds = content.Rows("enemies").ToDictionary(row => row.Int("code"));
    private readonly RowIndex _levels = content.Index("levels", "level");
    private readonly HashSet<int> _made = [];

    public static int Id(int kind, int level) => 1_000_000 + kind * 1000 + level;

    public bool IsBoss(int kind) => _kinds[kind].Int("boss") > 0;

    public bool Summons(int kind) => _kinds[kind].Words("cycle").Any(step => _skills.Summons(_kinds[kind], step[..1]));

    /// <summary>The enemy of this kind and level, made when a battle asks for it first.</summary>
    public int Find(CsvRow row, int kind, int level)
    {
        var strength = _levels.Find(row, "level", level.ToString(CultureInfo.InvariantCulture));
        var enemy = _kinds[kind];
        var hp = (int)Math.Round(strength.Int("enemy_hp") * enemy.Number("hp_factor"));
        var attack = (int)Math.Round(strength.Int("enemy_attack") * enemy.Number("attack_factor"));
        return Find(kind, level, hp, attack);
    }

    public int Find(int kind, int level, int hp, int attack)
    {
        var id = Id(kind, level);
        if (_made.Add(id))
            content.Add(_kinds[kind], Make(_kinds[kind], id, level, hp, attack));
        return id;
    }

    private _SD_EnemyMaster Make(CsvRow row, int id, int level, int hp, int attack)
    {
        var steps = row.Words("cycle");
        return new _SD_EnemyMaster
        {
            ID = id,
            name = row.Text("name"),
            gra_id = row.Int("gra_id"),
            bossflag = row.Int("boss"),
            attribute = content.Names.Attributes.Find(row, "attribute"),
            race = content.Names.Races.Find(row, "race"),
            hp = hp,
            attack_power = attack,
            action_id = Array.ConvertAll(steps, step => _skills.Find(row, step[..1], hp, level, Helper)),
            action_turn = Array.ConvertAll(steps, step => row.Int("cycle", step[1..])),
            next_action = [.. Enumerable.Range(2, steps.Length - 1), 1],
            weak_weapon = content.Names.Weapons.FindAll(row, "weak_weapon"),
        };

        int Helper(CsvRow skill, int kind) => Find(skill, kind, level);
    }
}
