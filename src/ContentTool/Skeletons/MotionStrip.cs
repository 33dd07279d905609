using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Draws motions as rows of pictures, for people who write them; a single motion larger, in three lines.</summary>
public static class MotionStrip
{
    /// <param name="figures">Names of characters and enemies, with commas between them.</param>
    /// <param name="motions">Likewise; "all" for every one that a figure has.</param>
    public static void Draw(string packed, string figures, string motions, string file)
    {
        Resources.Sprites = SpriteStore.Open(Path.Combine(packed, "art"));
        Resources.SkeletonTexts = TextArchive.Open(Path.Combine(packed, "skeletons", TextArchive.FileName));
        var found = figures.Split(',').SelectMany(name => Find(name, motions)).ToArray();
        var (columns, lines) = found.Length == 1 ? (5, 3) : (10, 1);
        var rows = Array.ConvertAll(found, x => new MotionRow(x.Skeleton, x.Motion, columns, lines));
        using var surface = SKSurface.Create(new SKImageInfo(MotionRow.Width, rows.Sum(static row => row.Height)));
        foreach (var row in rows)
        {
            row.Draw(surface.Canvas);
            surface.Canvas.Translate(0, row.Height);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode();
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    private static IEnumerable<(Skeleton Skeleton, string Motion)> Find(string name, string motions)
    {
        var skeleton = Resources.FindSkeleton(name)
            ?? throw new InvalidDataException($"There is no figure '{name}'.{Nearest.Advice(name, Resources.Names(typeof(Skeleton)))}");
        foreach (var motion in motions == "all" ? skeleton.MotionNames : motions.Split(','))
            yield return skeleton.HasMotion(motion)
                ? (skeleton, motion)
                : throw new InvalidDataException($"'{name}' has no motion '{motion}'.{Nearest.Advice(motion, skeleton.MotionNames)}");
    }
}
