using System.Text;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>The typefaces for the game's texts that this machine has, the best first. The later ones lend letters that the first lacks.</summary>
public static class Typefaces
{
    /// <summary>
    /// By family, and by file where Skia knows no families: on Linux. Asked for a weight that a family lacks, a system would thicken
    /// its letters, and widen them.
    /// </summary>
    private static readonly (string Family, SKFontStyle Weight, string File)[] Wanted =
    [
        ("RocknRoll One", SKFontStyle.Normal, "RocknRollOne-Regular.ttf"),
        ("Hiragino Maru Gothic ProN", SKFontStyle.Bold, ""),
        ("Meiryo", SKFontStyle.Bold, ""),
        ("Yu Gothic UI", SKFontStyle.Bold, ""),
        ("Hiragino Sans", SKFontStyle.Bold, ""),
        ("Noto Sans CJK JP", SKFontStyle.Bold, "NotoSansCJK-Bold.ttc"),
    ];

    private static readonly Lazy<SKFont[]> Fonts = new(() => [.. Find().DefaultIfEmpty(SKTypeface.Default).Select(typeface => new SKFont(typeface))]);

    public static IEnumerable<SKTypeface> All => Fonts.Value.Select(font => font.Typeface);

    /// <summary>The first typeface that has a letter.</summary>
    public static SKTypeface For(Rune letter) => (Array.Find(Fonts.Value, font => font.ContainsGlyph(letter.Value)) ?? Fonts.Value[0]).Typeface;

    private static IEnumerable<SKTypeface> Find()
    {
        var files = OperatingSystem.IsLinux() ? FontFiles() : [];
        foreach (var (family, weight, file) in Wanted)
        {
            var typeface = files.TryGetValue(file, out var path)
                ? SKTypeface.FromFile(path)
                : SKFontManager.Default.MatchFamily(family, weight);
            if (typeface != null)
                yield return typeface;
        }
    }

    /// <summary>By their names. A folder that this user may not read is passed over.</summary>
    private static Dictionary<string, string> FontFiles()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders = ["/usr/share/fonts", "/usr/local/share/fonts", $"{home}/.local/share/fonts", $"{home}/.fonts"];
        return folders.Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.tt?", new EnumerationOptions { RecurseSubdirectories = true }))
            .DistinctBy(Path.GetFileName)
            .ToDictionary(file => Path.GetFileName(file)!);
    }
}
