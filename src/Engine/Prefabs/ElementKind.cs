namespace Orvel.Engine;

/// <summary>
/// A word that begins an object in a file: the components that the object gets, and the members that take values which
/// stand there without a name.
/// </summary>
internal sealed record ElementKind(string Name, params Type[] Components)
{
    private static readonly Dictionary<string, ElementKind> Known = new ElementKind[]
    {
        new("box"),
        new("object") { IsInWorld = true },
        new("canvas", typeof(Canvas)) { IsCanvas = true },
        new("image", typeof(Image)) { Word = nameof(Image.Sprite), Color = nameof(Image.Color) },
        new("figure", typeof(Figure)) { Word = nameof(Figure.Skeleton), TakesNumber = true },
        new("text", typeof(Label)) { Text = nameof(Label.Text), Font = nameof(Label.Size), Color = nameof(Label.Color), Word = nameof(Label.Style), KnowsColors = true },
        new("button", typeof(Image), typeof(Button)) { Word = nameof(Image.Sprite) },
        new("toggle", typeof(Image), typeof(Toggle)) { Word = nameof(Image.Sprite) },
        new("slider", typeof(Image), typeof(Slider)) { Word = nameof(Image.Sprite) },
        new("field", typeof(Image), typeof(TextField)) { Word = nameof(Image.Sprite) },
        new("scroll", typeof(ScrollArea), typeof(RectangleMask)),
        new("row", typeof(RowLayout)),
        new("column", typeof(ColumnLayout)),
    }.ToDictionary(static x => x.Name);

    public static IEnumerable<string> Names => Known.Keys;

    /// <summary>Without a rectangle, also below a canvas.</summary>
    public bool IsInWorld { get; init; }

    /// <summary>With a rectangle, also in the world.</summary>
    public bool IsCanvas { get; init; }

    /// <summary>Takes a word: mostly the name of a sprite.</summary>
    public string? Word { get; init; }

    /// <summary>What takes a word takes a number too: figures are called by the numbers of their characters.</summary>
    public bool TakesNumber { get; init; }

    public string? Text { get; init; }

    /// <summary>What "font 40" sets; "size" means the rectangle.</summary>
    public string? Font { get; init; }

    public string? Color { get; init; }

    /// <summary>A word that is the name of a colour is taken as one.</summary>
    public bool KnowsColors { get; init; }

    public static ElementKind? Named(string name) => Known.GetValueOrDefault(name);

    /// <summary>The kind that an object of another prefab would have been written as.</summary>
    public static ElementKind Of(SceneObject x) =>
        Known.Values.Where(kind => kind.Components.All(type => x.Components.Any(type.IsInstanceOfType))).MaxBy(static kind => kind.Components.Length)!;

    /// <summary>The member that takes a value which stands there without a name.</summary>
    public string? Taker(Token value) => value.Kind switch
    {
        TokenKind.Word => KnowsColors && ColorNames.TryFind(value.Text, out _) ? Color : Word,
        TokenKind.Number when TakesNumber => Word,
        TokenKind.Text => Text,
        TokenKind.Color => Color,
        _ => null,
    };
}
