using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>What scenes may name: people, places, lights, pictures, sounds and lines that can be said.</summary>
internal sealed class StoryContent
{
    private const string MonsterPlate = "ui2_name_violet";

    private static readonly string[] Plates = ["", "ui2_name_teal", "ui2_name_gold", "ui2_name_blue", "ui2_name_pink", "ui2_name_green", "ui2_name_orange"];

    /// <summary>ロッカ fights for nobody, so no table has him.</summary>
    private static readonly StoryPerson Rocka = new("ロッカ", 11900100, "Chara", "ui2_name_teal");

    private readonly HashSet<int> _speakers, _lines;
    private readonly HashSet<string> _characterMotions, _monsterMotions;

    public StoryContent(string content)
    {
        var tables = new CsvFolder(Path.Combine(content, "masters"));
        var attributes = new Names(tables).Attributes;
        var heroes = tables.Rows("ProtagonistMaster").Select(static x => x.Int("gra_id")).Prepend(tables.Rows("characters")[0].Int("id"));
        HeroLooks = [.. heroes];
        People = tables.Rows("characters").Skip(1)
            .Select(x => new StoryPerson(x.Text("name"), x.Int("id"), "Chara", Plates[attributes.Find(x, "attribute")]))
            .Concat(tables.Rows("enemies").Select(static x => new StoryPerson(x.Text("name"), x.Int("gra_id"), x.Int("boss") > 0 ? "Boss" : "Enemy", MonsterPlate)))
            .Append(Rocka)
            .Append(new StoryPerson(StoryPerson.Hero, 0, "Chara", Plates[1]))
            .DistinctBy(static x => x.Name)
            .ToDictionary(static x => x.Name);

        var scenery = CsvTable.Read(Path.Combine(content, "stories", "places.csv")).Rows.ToLookup(static x => x.Text("kind"));
        Places = scenery["place"].ToDictionary(static x => x.Text("name"), static x => x.Text("picture"));
        Sights = scenery["sight"].ToDictionary(static x => x.Text("name"), static x => x.Text("picture"));
        Pictures = scenery["picture"].ToDictionary(static x => x.Text("name"), static x => x.Text("picture"));
        Lights = scenery["light"].ToDictionary(static x => x.Text("name"), LightOf);

        Sounds = SoundNames.Of(content);
        var speech = new Speech(File.ReadAllText, Path.Combine(content, "sound", "voices"));
        (_speakers, _lines) = ([.. speech.Speakers], [.. speech.Lines]);

        (_characterMotions, _monsterMotions) = (ReadMotions(content, "characters"), ReadMotions(content, "enemies"));
        var animations = Path.Combine(content, "prefabs", "ADV_Animation", "Prefabs");
        Animations = FilesBelow(animations, "*.prefab").Select(x => Path.ChangeExtension(Folders.NameIn(animations, x), null)).ToDictionary(static x => Path.GetFileName(x));
    }

    /// <summary>The boy's figure, then the girl's: by the number of the player's gender.</summary>
    public IReadOnlyList<int> HeroLooks { get; }

    public IReadOnlyDictionary<string, StoryPerson> People { get; }

    public IReadOnlyDictionary<string, string> Places { get; }

    /// <summary>Places that are drawn for a light, such as "ソヨラ 夜"; the others are tinted.</summary>
    public IReadOnlyDictionary<string, string> Sights { get; }

    public IReadOnlyDictionary<string, string> Pictures { get; }

    /// <summary>What a light does to red, green and blue, each from 0 to 1.</summary>
    public IReadOnlyDictionary<string, (float Red, float Green, float Blue)> Lights { get; }

    public IReadOnlyCollection<string> Sounds { get; }

    /// <summary>Prepared animations and where they lie: what the air can be full of, and signs over a head.</summary>
    public IReadOnlyDictionary<string, string> Animations { get; }

    /// <summary>What somebody on the stage can do.</summary>
    public IReadOnlyCollection<string> MotionsOf(StoryPerson person) => person.IsMonster ? _monsterMotions : _characterMotions;

    public bool CanSay(int speaker, int line) => _speakers.Contains(speaker) && _lines.Contains(line);

    private static HashSet<string> ReadMotions(string content, string kind) =>
        [.. FilesBelow(Path.Combine(content, "skeletons", kind), "*.motion").SelectMany(static x => ClipReader.ReadNames(x, File.ReadAllText(x)).Prepend(Path.GetFileNameWithoutExtension(x)))];

    private static IEnumerable<string> FilesBelow(string folder, string pattern) =>
        Directory.Exists(folder) ? Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories) : [];

    private static (float, float, float) LightOf(CsvRow row)
    {
        try
        {
            var colour = Paints.Colour(row.Text("light"));
            return (colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f);
        }
        catch (InvalidDataException fault)
        {
            throw row.Fault("light", fault.Message);
        }
    }
}
