/*
 * Makes enemy records on demand, for the kinds and levels that a battle or a summoning skill asks
 * for. One Find works out HP and attack from the level and the kind's factors, the other takes
 * them as given; both lead to the same id, and the record is added at its first request. Making a
 * record resolves its cycle through EnemySkills, which can call back into Find for helpers.
 */
using System.Globalization;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// Enemies exist at the levels at which a battle asks for them: 1,000,000 + kind × 1,000 + level. Tricksters are like another
/// enemy, but act by a routine of EnemyActionMaster instead of its cycle.
/// </summary>
internal sealed class Enemies(MasterContent content)
{
    /// <summary>A boss that comes back so much stronger says something else.</summary>
    private const int LevelsForNewWords = 15;

    /// <summary>
    /// Creating this already adds the skills that do not depend on an owner to the content.
    /// </summary>
    private readonly EnemySkills _skills = new(content);
    private readonly Dictionary<int, CsvRow> _kinds = content.Rows("enemies").ToDictionary(row => row.Int("code"));
    private readonly Dictionary<int, CsvRow> _tricksters = content.Rows("tricksters").ToDictionary(row => row.Int("code"));
    private readonly RowIndex _levels = content.Index("levels", "level");
    /// <summary>
    /// An id goes in before its record is built. An enemy that calls for its own kind at its own
    /// level thus finds the id here, and the making does not go round in circles.
    /// </summary>
    private readonly HashSet<int> _made = [];

    /// <summary>
    /// Kind 12 at level 30 is 1,012,030. Levels must stay below 1000, or they run into the next
    /// kind.
    /// </summary>
    public static int Id(int kind, int level) => 1_000_000 + kind * 1000 + level;

    public bool IsBoss(int kind) => Kind(kind).Int("boss") > 0;

    public bool Summons(int kind) => Kind(kind).Words("cycle").Any(step => _skills.Summons(Kind(kind), _skills.Split(step).Key));

    /// <summary>The enemy of this kind and level, made when a battle asks for it first.</summary>
    public int Find(CsvRow row, int kind, int level)
    {
        var strength = _levels.Find(row, "level", level.ToString(CultureInfo.InvariantCulture));
        var enemy = Kind(kind);
        // Shares count in ten-thousandths, so a trickster with half the HP has 5000 and gets the
        // factor 0.5. Its attack is not reduced.
        var share = _tricksters.TryGetValue(kind, out var trickster) ? trickster.Share("hp") / 10000d : 1;
        var hp = (int)Math.Round(strength.Int("enemy_hp") * enemy.Number("hp_factor") * share);
        var attack = (int)Math.Round(strength.Int("enemy_attack") * enemy.Number("attack_factor"));
        return Find(kind, level, hp, attack);
    }

    /// <summary>
    /// HP and attack count at the first request for this kind and level; later calls get the same
    /// id, whatever values they bring.
    /// </summary>
    public int Find(int kind, int level, int hp, int attack)
    {
        var id = Id(kind, level);
        if (_made.Add(id))
            content.Add(Kind(kind), Make(kind, id, level, hp, attack));
        return id;
    }

    /// <summary>
    /// A trickster has no looks or cycle of its own: its row names another enemy, whose row is
    /// returned here. A kind in neither table throws.
    /// </summary>
    private CsvRow Kind(int kind) =>
        _kinds[_tricksters.TryGetValue(kind, out var trickster) ? content.Names.Enemies.Find(trickster, "enemy") : kind];

    /// <summary>
    /// The places in next_action count from 1 and the last leads back to the first: three steps
    /// give 2, 3, 1, a single one gives 1. appearance_num rises by one every 15 levels, so level 14
    /// has 0 and level 15 has 1.
    /// </summary>
    private _SD_EnemyMaster Make(int kind, int id, int level, int hp, int attack)
    {
        var row = Kind(kind);
        var trickster = _tricksters.GetValueOrDefault(kind);
        // An empty cycle must stop here, since next_action would otherwise ask for a range of -1
        // numbers.
        if (Array.ConvertAll(row.Words("cycle"), _skills.Split) is not { Length: > 0 } steps)
            throw row.Fault("cycle", "needs what it does, like A3");
        return new _SD_EnemyMaster
        {
            ID = id,
            name = row.Text("name"),
            gra_id = row.Int("gra_id"),
            bossflag = row.Int("boss"),
            chara_id = row.Int("boss") > 0 ? row.Int("gra_id") : 0,
            appearance_num = level / LevelsForNewWords,
            attribute = content.Names.Attributes.Find(row, "attribute"),
            race = content.Names.Races.Find(row, "race"),
            hp = hp,
            attack_power = attack,
            action_id = Array.ConvertAll(steps, step => _skills.Find(row, step.Key, hp, level, Helper)),
            action_turn = Array.ConvertAll(steps, step => row.Int("cycle", step.Turns)),
            next_action = [.. Enumerable.Range(2, steps.Length - 1), 1],
            ability_id = trickster?.Ints("abilities") ?? [],
            weak_weapon = content.Names.Weapons.FindAll(row, "weak_weapon"),
            action_group = trickster?.Int("routine") ?? 0,
        };

        // Helpers come at their caller's level, with HP and attack worked out from that level even
        // when the caller's were given.
        int Helper(CsvRow skill, int kind) => Find(skill, kind, level);
    }
}
