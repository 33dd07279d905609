namespace Orvel.Engine;

/// <summary>
/// The colours that files call by name: white, black, clear, and those that the content's own list names, a line each:
/// "ink #2B2350".
/// </summary>
internal static class ColorNames
{
    public const string File = "Colors.data";

    private static readonly Dictionary<string, Color> Plain = new() { ["white"] = Color.White, ["black"] = Color.Black, ["clear"] = Color.Clear };

    private static Dictionary<string, Color>? _known;

    public static IEnumerable<string> All => Known.Keys;

    private static Dictionary<string, Color> Known => _known ??= Read();

    public static bool TryFind(string name, out Color color) => Known.TryGetValue(name, out color);

    public static void Forget() => _known = null;

    private static Dictionary<string, Color> Read()
    {
        var known = new Dictionary<string, Color>(Plain);
        if (Resources.Texts.Find(File) is not { } source)
            return known;
        foreach (var line in SourceReader.Read(source.File, source.Text))
        {
            var words = new Cursor(line);
            var name = words.Expect(TokenKind.Word, "the name of a colour").Text;
            known[name] = Color.Parse(words.Expect(TokenKind.Color, "a colour such as #FFCB3D").Text);
            words.End();
        }
        return known;
    }
}
