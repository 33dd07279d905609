/*
 * Writes the wave and enemy-group records for quests and for the tutorial. Make creates one
 * Enemies object and hands it to both passes, which ask it for the enemy IDs. AddWaves takes a
 * quest's waves from one text cell, whereas AddTutorialWaves gathers them from rows with the same
 * wave number. In both, the wave record points to its groups by ID.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The waves of each battle. Their enemies have the level of the quest.</summary>
internal static class WaveRules
{
    public static void Make(MasterContent content)
    {
        var enemies = new Enemies(content);
        content.ForEach("quests", row => AddWaves(content, row, enemies));
        AddTutorialWaves(content, enemies);
    }

    private static void AddWaves(MasterContent content, CsvRow row, Enemies enemies)
    {
        var id = row.Int("id");
        // Waves are parted by a bar with a space on each side and enemies by one space, so "A B |
        // C" is two waves. A doubled space would yield an empty name to look up.
        var waves = row.Text("waves").Split(" | ");
        // Index n of both arrays belongs to wave n; the wave record takes them once the loop has
        // filled them.
        var positions = new int[waves.Length];
        var groups = new int[waves.Length];
        for (var wave = 0; wave < waves.Length; wave++)
        {
            var kinds = Array.ConvertAll(waves[wave].Split(' '), name => content.Names.Enemies.Find(row, "waves", name));
            if (kinds.Length > 3)
                throw row.Fault("waves", "a wave has at most three enemies");
            var boss = kinds.Any(enemies.IsBoss);
            // The wave, counted from 1, is the last digit: quest 1234 has groups 12341 and 12342.
            // This leaves room for nine waves.
            groups[wave] = id * 10 + wave + 1;
            // Two places are used only for exactly two enemies of which none is a boss or summons
            // others; a single enemy also gets the layout for three.
            positions[wave] = kinds.Length == 2 && !boss && !kinds.Any(enemies.Summons) ? Layout.Two : Layout.Three;
            content.Add(row, new _SD_EnemyGroupMaster
            {
                ID = groups[wave],
                bgm_id = boss ? row.Text("boss_music") : "",
                enemy_id = Array.ConvertAll(kinds, kind => enemies.Find(row, kind, row.Int("level"))),
            });
        }
        content.Add(row, new _SD_EnemyWaveMaster
        {
            ID = id,
            wave_num = waves.Length,
            enemy_position_id = positions,
            enemy_group_id = groups,
        });
    }

    /// <summary>The two battles of the tutorial are no quests; their waves have numbers of their own.</summary>
    private static void AddTutorialWaves(MasterContent content, Enemies enemies)
    {
        const int Attack = 40;
        // Rows of one wave keep their table order, which becomes the order of the enemies. The
        // first row stands for the whole wave when its records are added.
        foreach (var wave in content.Rows("tutorial_waves").GroupBy(row => row.Int("wave")))
        {
            var first = wave.First();
            // The wave number is the ID of both the wave and its only group. The layout depends on
            // the count alone here.
            content.Add(first, new _SD_EnemyWaveMaster
            {
                ID = wave.Key,
                wave_num = 1,
                enemy_position_id = [wave.Count() == 2 ? Layout.Two : Layout.Three],
                enemy_group_id = [wave.Key],
            });
            // The division drops the last digit of the wave number, so waves 11 and 12 both pass
            // 901.
            content.Add(first, new _SD_EnemyGroupMaster
            {
                ID = wave.Key,
                enemy_id = [.. wave.Select(row =>
                    enemies.Find(content.Names.Enemies.Find(row, "enemy"), 900 + wave.Key / 10, row.Int("hp"), Attack))],
            });
        }
    }

    /// <summary>Where the enemies of a wave stand. Bosses and those that call for help need three places.</summary>
    private static class Layout
    {
        public const int Three = 0;
        public const int Two = 1;
    }
}
