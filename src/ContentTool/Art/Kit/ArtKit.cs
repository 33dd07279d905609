/*
 * Reads the drawings and tables in the constructor, so later changes on disk go unseen, and a file
 * that can't be read or parsed makes the constructor throw. Drawings are found by name through one
 * dictionary, table entries through their ArtTable. Workbench takes its parts from here and feeds
 * their texts and hashes into its fingerprint, which is why the raw text of the figure is kept
 * beside the parsed plan.
 */
namespace Orvel.ContentTool;

/// <summary>All that the folder content/art holds: drawings, and the tables that say how pictures are made of them.</summary>
public sealed class ArtKit
{
    private readonly Dictionary<string, Drawing> _drawings;

    public ArtKit(string folder)
    {
        _drawings = ReadDrawings(Path.Combine(folder, "drawings"));

        var figure = Path.Combine(folder, "figure.json");
        FigureText = File.ReadAllText(figure);
        Figure = ArtJson.Parse<FigurePlan>(figure, FigureText);
        Cast = Table<CharacterRecipe>("cast.json");
        Enemies = Table<EnemyRecipe>("enemies.json");
        Icons = Table<Dictionary<string, string>>("icons.json");
        Palettes = Table<Dictionary<string, string>>("palettes.json");
        Forms = Table<Dictionary<string, PictureForm>>("forms.json");
        // Sorted, because the file system promises no order, and the order decides how entries
        // follow each other and which of two equal names is reported.
        Pictures = new("pictures", Directory.EnumerateFiles(Path.Combine(folder, "pictures"), "*.json").Order());

        ArtTable<T> Table<T>(string file) => new(file, Path.Combine(folder, file));
    }

    public IReadOnlyCollection<Drawing> Drawings => _drawings.Values;

    public FigurePlan Figure { get; }

    /// <summary>What <see cref="Figure"/> was read from.</summary>
    public string FigureText { get; }

    public ArtTable<CharacterRecipe> Cast { get; }

    public ArtTable<EnemyRecipe> Enemies { get; }

    /// <summary>By kind and id: the name of a drawing, and of a palette where it is recoloured.</summary>
    public ArtTable<Dictionary<string, string>> Icons { get; }

    public ArtTable<Dictionary<string, string>> Palettes { get; }

    public ArtTable<PictureSpec> Pictures { get; }

    public ArtTable<Dictionary<string, PictureForm>> Forms { get; }

    public Drawing? FindDrawing(string name) => _drawings.GetValueOrDefault(name);

    private static Dictionary<string, Drawing> ReadDrawings(string root)
    {
        var drawings = new Dictionary<string, Drawing>();
        // Files are read in parallel, but the loop body runs on the calling thread alone, so a
        // plain Dictionary will do.
        foreach (var drawing in Directory.EnumerateFiles(root, "*.svg", SearchOption.AllDirectories).AsParallel().Select(file => Drawing.Read(root, file)))
        {
            // The name leaves out the folder, so a/sword.svg and b/sword.svg clash.
            if (!drawings.TryAdd(drawing.Name, drawing))
                throw new ContentException(drawing.File, 1, $"There is another {drawing.Name}, {drawings[drawing.Name].File}.");
        }
        return drawings;
    }
}
