/*
 * Maps the fingerprint of each sprite to its page, its rectangle there and its offset. On disk the
 * first line is the way of packing, and each further line holds one sprite, with tabs between
 * fingerprint, page and numbers. If the way differs, Read gives an empty log, so Find knows
 * nothing and GroupPacker paints all sprites anew.
 */
using System.Globalization;
using System.Text;
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Remembers which pixels were packed where, so that only what has changed is painted anew.</summary>
public sealed class PackLog
{
    private const string FileName = "pages.log";

    private readonly Dictionary<string, PackedPixels> _pixels = [];

    /// <summary>Reads what was packed last time; nothing, if that was done in another way.</summary>
    public static PackLog Read(string folder, string way)
    {
        var log = new PackLog();
        var file = Path.Combine(folder, FileName);
        if (!File.Exists(file) || File.ReadLines(file).First() != way)
            return log;
        foreach (var line in File.ReadLines(file).Skip(1))
        {
            var words = line.Split('\t');
            var numbers = Array.ConvertAll(words[2].Split(' '), number => int.Parse(number, CultureInfo.InvariantCulture));
            // The first four numbers are edges, not a width and height, and the last two are the
            // offset. Numbers writes them in this same order, so both must change together.
            log.Add(words[0], new PackedPixels(words[1], new SKRectI(numbers[0], numbers[1], numbers[2], numbers[3]), new SKPointI(numbers[4], numbers[5])));
        }
        return log;
    }

    public void Write(string folder, string way) => SafeFile.Write(
        Path.Combine(folder, FileName),
        Encoding.UTF8.GetBytes(string.Join('\n', _pixels.Select(entry => $"{entry.Key}\t{entry.Value.Page}\t{Numbers(entry.Value)}").Prepend(way))));

    public IEnumerable<string> Pages => _pixels.Values.Select(pixels => pixels.Page).Distinct();

    /// <summary>
    /// Throws if the fingerprint is already there, so each may be added only once.
    /// </summary>
    public void Add(string fingerprint, PackedPixels pixels) => _pixels.Add(fingerprint, pixels);

    public PackedPixels? Find(string fingerprint) => _pixels.GetValueOrDefault(fingerprint);

    /// <summary>
    /// Goes through the whole log at each call. GroupPacker uses it to notice sprites on a page
    /// that are no longer wanted.
    /// </summary>
    public int CountOn(string page) => _pixels.Values.Count(pixels => pixels.Page == page);

    private static string Numbers(PackedPixels pixels)
    {
        var (source, offset) = (pixels.Source, pixels.Offset);
        return string.Create(CultureInfo.InvariantCulture, $"{source.Left} {source.Top} {source.Right} {source.Bottom} {offset.X} {offset.Y}");
    }
}
