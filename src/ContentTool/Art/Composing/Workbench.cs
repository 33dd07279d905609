using System.Security.Cryptography;
using System.Text;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>
/// What one picture is made from. Everything that is taken from here is noted,
/// so that the picture is painted anew as soon as any of it changes.
/// </summary>
/// <param name="showsGirl">Boy and girl change places: each player sees his own hero.</param>
public sealed class Workbench(ArtKit kit, bool showsGirl = false) : IDisposable
{
    private const int Boy = 10100100, Girl = 10100200;

    private readonly IncrementalHash _notes = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
    private bool _hasPicture, _hasHero;

    public FigurePlan Figure => kit.Figure;

    public string Fingerprint => Convert.ToHexString(_notes.GetCurrentHash(), 0, 16);

    public void Note(string text) => _notes.AppendData(Encoding.UTF8.GetBytes(text));

    public Drawing Drawing(string name)
    {
        var drawing = kit.FindDrawing(name) ?? throw new InvalidDataException($"There is no drawing {name}.svg.{Nearest.Advice(name, kit.Drawings.Select(known => known.Name))}");
        Note(drawing.Hash);
        return drawing;
    }

    public bool HasDrawing(string name) => kit.FindDrawing(name) != null;

    public IEnumerable<Drawing> Land(int number)
    {
        var layers = kit.Drawings.Where(drawing => drawing.Folder == $"backgrounds/land_{number}").OrderBy(drawing => drawing.Name);
        return layers.Select(layer => Drawing(layer.Name)).ToArray() is { Length: > 0 } land
            ? land
            : throw new InvalidDataException($"There is no land {number}.");
    }

    /// <summary>What is made here is a picture of the player's hero among others, not one of him alone.</summary>
    public bool IsSceneWithHero => _hasPicture && _hasHero;

    public CharacterRecipe Character(int id)
    {
        _hasHero |= id == Boy;
        Note(kit.FigureText);
        return Take(kit.Cast, $"{(!showsGirl ? id : id == Boy ? Girl : id == Girl ? Boy : id)}");
    }

    public EnemyRecipe Enemy(int code) => Take(kit.Enemies, $"{code}");

    public ArtTable<PictureSpec>.Entry Picture(string name)
    {
        _hasPicture = true;
        Note(kit.Pictures[name].Text);
        return kit.Pictures[name];
    }

    public IReadOnlyDictionary<string, string> Palette(string name) => Take(kit.Palettes, name);

    /// <summary>The form of a picture that a name like "banner_match/wide" asks for.</summary>
    public PictureForm Form(string picture, string form)
    {
        var kind = kit.Forms.Names.FirstOrDefault(picture.StartsWith) ?? throw new InvalidDataException($"The picture {picture} has no forms.");
        var forms = Take(kit.Forms, kind);
        return forms.GetValueOrDefault(form) ?? throw new InvalidDataException($"The picture {picture} has no form '{form}'.{Nearest.Advice(form, forms.Keys)}");
    }

    /// <summary>An icon by its kind and id, like "items/1000".</summary>
    public (Drawing Drawing, IReadOnlyDictionary<string, string> Colours) Icon(string path)
    {
        var (kind, id) = (path[..path.IndexOf('/')], path[(path.IndexOf('/') + 1)..]);
        var recipe = kit.Icons[kind].Value.GetValueOrDefault(id) ?? throw new InvalidDataException($"There is no {id} among the {kind} of icons.json.");
        var words = recipe.Split(' ');
        return (Drawing(words[0]), words.Length > 1 ? Palette(words[1]) : new Dictionary<string, string>());
    }

    public void Dispose() => _notes.Dispose();

    private T Take<T>(ArtTable<T> table, string name)
    {
        Note(table[name].Text);
        return table[name].Value;
    }
}
