namespace Orvel.ContentTool;

/// <summary>All that the folder content/art holds: drawings, and the tables that say how pictures are made of them.</summary>
public sealed class ArtKit
{
    private readonly Dictionary<string, Drawing> _drawings;

    public ArtKit(string folder)
    {
        var root = Path.Combine(folder, "drawings");
        _drawings = Directory.EnumerateFiles(root, "*.svg", SearchOption.AllDirectories)
            .AsParallel()
            .Select(file => Drawing.Read(root, file))
            .ToDictionary(drawing => drawing.Name);

        var figure = Path.Combine(folder, "figure.json");
        FigureText = File.ReadAllText(figure);
        Figure = ArtJson.Parse<FigurePlan>(figure, FigureText);
        Cast = new(Path.Combine(folder, "cast.json"));
        Enemies = new(Path.Combine(folder, "enemies.json"));
        Icons = new(Path.Combine(folder, "icons.json"));
        Palettes = new(Path.Combine(folder, "palettes.json"));
        Pictures = new(Directory.EnumerateFiles(Path.Combine(folder, "pictures"), "*.json").Order());
        Forms = new(Path.Combine(folder, "forms.json"));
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
}
