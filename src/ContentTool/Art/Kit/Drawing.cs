using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using Orvel.Engine;
using SkiaSharp;
using Svg.Skia;

namespace Orvel.ContentTool;

/// <summary>
/// An SVG file. Its root element also says how screens use it: "data-margin" is what is drawn beyond the nominal
/// rectangle, "data-corners" keep their size when it is stretched; both left, top, right, bottom.
/// </summary>
public sealed partial class Drawing
{
    private readonly ConcurrentDictionary<string, Lazy<SKPicture>> _parsed = [];

    private Drawing(string folder, string file, string svg)
    {
        Folder = folder;
        File = file;
        Svg = svg;
        Hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(svg)));

        Window = Numbers("viewBox") is [var x, var y, var width, var height]
            ? SKRect.Create(x, y, width, height)
            : throw new ContentException(file, 1, "The root element needs a viewBox with four numbers.");
        Margin = Sides("data-margin");
        Corners = Sides("data-corners");
        Nominal = new SKRect(Window.Left + Margin.Left, Window.Top + Margin.Top, Window.Right - Margin.Right, Window.Bottom - Margin.Bottom);
    }

    public string Name => Path.GetFileNameWithoutExtension(File);

    /// <summary>Where the file lies below the drawings. What lies in one folder is used together.</summary>
    public string Folder { get; }

    public string File { get; }

    public string Svg { get; }

    public string Hash { get; }

    /// <summary>All that the file shows, in its own coordinates.</summary>
    public SKRect Window { get; }

    /// <summary>The rectangle by which screens place the drawing.</summary>
    public SKRect Nominal { get; }

    public Edges Margin { get; }

    public Edges Corners { get; }

    /// <summary>The names of its groups.</summary>
    public IEnumerable<string> Groups => Group().Matches(Svg).Select(static match => match.Groups[1].Value);

    public static Drawing Read(string root, string file) =>
        new(Folders.NameIn(root, Path.GetDirectoryName(file)!), file, System.IO.File.ReadAllText(file));

    public Artwork ToArtwork() => ToArtwork(static svg => svg);

    public Artwork ToArtwork(IReadOnlyDictionary<string, string> colours) => ToArtwork(svg => Recolour(svg, colours));

    /// <summary>Shows only some of the groups that have these names.</summary>
    public Artwork ToArtwork(IEnumerable<string> parts, Predicate<string> isShown) =>
        ToArtwork(svg => parts.Aggregate(svg, (text, part) => Switch(text, part, isShown(part))));

    private Artwork ToArtwork(Func<string, string> edit) => new(Window, canvas =>
    {
        var picture = _parsed.GetOrAdd(edit(Svg), text => new Lazy<SKPicture>(() => Parse(text))).Value;
        canvas.DrawPicture(picture, Window.Left, Window.Top);
    });

    private SKPicture Parse(string svg)
    {
        try
        {
            // The picture must outlive its document, which frees it.
            var document = new SKSvg();
            return document.FromSvg(svg) ?? throw new ContentException(File, 1, "This is not an SVG picture.");
        }
        catch (XmlException fault)
        {
            throw new ContentException(File, fault.LineNumber, fault.Message);
        }
    }

    private static string Recolour(string svg, IReadOnlyDictionary<string, string> colours) =>
        colours.Count == 0 ? svg : Colour().Replace(svg, match => colours.GetValueOrDefault(match.Value.ToUpperInvariant(), match.Value));

    private static string Switch(string svg, string part, bool isOn) =>
        Regex.Replace(svg, $"<g id=\"{part}\"[^>]*>", isOn ? $"<g id=\"{part}\">" : $"<g id=\"{part}\" display=\"none\">");

    private Edges Sides(string attribute) =>
        Numbers(attribute) is [var left, var top, var right, var bottom] ? new Edges(left, top, right, bottom) : default;

    private float[] Numbers(string attribute)
    {
        var match = Regex.Match(Svg, $"<svg[^>]* {attribute}=\"([^\"]*)\"");
        return [.. match.Groups[1].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
    }

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Colour();

    [GeneratedRegex("<g id=\"([^\"]*)\"")]
    private static partial Regex Group();
}
