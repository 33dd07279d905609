using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Play.Tests;

/// <summary>Texts that cannot be read: they have no room, run out of the picture, or stand over one another.</summary>
internal static class TextFaults
{
    /// <summary>Canvas units: smaller letters are dust, and texts may touch each other's outlines.</summary>
    private const float SmallestLetters = 13, MayTouch = 7;

    /// <summary>The share of a line's height above and below its letters.</summary>
    private const float Air = 0.2f;

    public static void Find(List<Sight> seen, Action<Component, Component, string> tell)
    {
        var texts = new List<(int Place, Label Label, Area Area)>();
        for (var i = 0; i < seen.Count; i++)
        {
            if (seen[i] is not { Drawable: Label { Text: not "" } label, Alpha: > 0.3f } || AreaOf(seen[i], label) is var area && !seen[i].Window.Contains(area.Middle))
                continue;
            if (label.Block.Extent is var extent && !HasRoom(label, extent, MathF.Abs(seen[i].ToScreen.M22) + MathF.Abs(seen[i].ToScreen.M21)))
                tell(label, label, $"{Told(label)} has no room");
            if (CoverOf(seen, i, area) is { } cover)
                tell(label, cover, $"{cover.Object.Path.Replace("(Clone)", "")} hides a part of {Told(label)}");
            foreach (var other in texts)
                if (other.Label.Text != label.Text && other.Area.Common(area).Size is { X: > MayTouch, Y: > MayTouch } && Between(seen, other.Place, i, other.Area.Common(area).Middle) == null)
                    tell(other.Label, label, $"{Told(label)} stands over {Told(other.Label)}");
            texts.Add((i, label, area));
        }
    }

    private static bool HasRoom(Label label, Area extent, float scale) => label.Bounds.Size is var box
        && (box.X <= 0 || extent.Size.X <= box.X + (label.SmallestSize > 0 ? 1 : 2 * MayTouch))
        && (!label.Wraps || box.Y <= 0 || extent.Size.Y * (1 - Air) <= MathF.Max(box.Y, label.Size * 1.4f) + 1)
        && label.Size * label.Block.Shrinkage * scale >= SmallestLetters;

    /// <summary>Where the letters themselves are.</summary>
    private static Area AreaOf(Sight sight, Label label)
    {
        var (bounds, extent, air) = (label.Bounds, label.Block.Extent, label.Size * label.Block.Shrinkage * 1.4f * Air);
        return Area.Between(
            new Vector2(bounds.Min.X + extent.Min.X, bounds.Max.Y - extent.Max.Y + air),
            new Vector2(bounds.Min.X + extent.Max.X, bounds.Max.Y - extent.Min.Y - air)).Transformed(sight.ToScreen);
    }

    /// <summary>What lies over one end of a text that can be seen otherwise. A notice goes by itself.</summary>
    private static Drawable? CoverOf(List<Sight> seen, int text, Area area)
    {
        var inset = new Vector2(MathF.Min(area.Size.X / 4, area.Size.Y / 2), 0);
        return FindCover(area.Middle) != null ? null : FindCover(area.Middle with { X = area.Min.X } + inset) ?? FindCover(area.Middle with { X = area.Max.X } - inset);

        Drawable? FindCover(Vector2 place) => Between(seen, text, seen.Count, place) is { } cover && cover.Above<Notice>() == null ? cover : null;
    }

    /// <summary>A picture at this place that lies over the first and under the last.</summary>
    private static Drawable? Between(List<Sight> seen, int first, int last, Vector2 place)
    {
        for (var i = first + 1; i < last; i++)
            if (IsSolid(seen[i]) && seen[i].Holds(place))
                return seen[i].Drawable;
        return null;
    }

    /// <summary>Through light and its rays everything is seen.</summary>
    private static bool IsSolid(Sight x) => x is { Drawable: Image image, Alpha: > 0.5f } && image.Sprite?.Name.StartsWith("fx_", StringComparison.Ordinal) != true;

    private static string Told(Label label) => $"\"{label.Text}\" ({label.Object.Path.Replace("(Clone)", "")})";
}
