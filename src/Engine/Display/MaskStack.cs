/*
 * Keeps the clips of the canvas in step with the mask that the next drawing needs. Use closes open
 * masks from the innermost outwards until one is left that encloses the wanted mask, then opens
 * the missing ones from the outside in. Opening and closing settle the painter first, so that
 * waiting triangles are drawn under the masks they were added for.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>The masks that hold at the moment, the outermost first. What is drawn next to each other shares them.</summary>
internal sealed class MaskStack(Painter painter, DrawList list)
{
    private static readonly SKPaint KeepBelow = new() { BlendMode = SKBlendMode.DstIn };

    private readonly List<(int Mask, Matrix3x2 View)> _open = [];

    /// <summary>Makes a mask and all around it hold; none for a negative index.</summary>
    public void Use(int mask, in Matrix3x2 view)
    {
        if (_open.Count == 0 ? mask < 0 : _open[^1].Mask == mask)
            return;
        while (_open.Count > 0 && !IsAround(_open[^1].Mask, mask))
            Close();
        Open(mask, view);
        painter.FollowClip();
    }

    /// <summary>
    /// A mask counts as around itself; a negative index has none around it, so all get closed.
    /// </summary>
    private bool IsAround(int outer, int mask)
    {
        for (var at = mask; at >= 0; at = list.Mask(at).Outer)
            if (at == outer)
                return true;
        return false;
    }

    private void Open(int mask, in Matrix3x2 view)
    {
        if (mask < 0 || (_open.Count > 0 && _open[^1].Mask == mask))
            return;
        ref readonly var opened = ref list.Mask(mask);
        Open(opened.Outer, view);
        var canvas = painter.Settle();
        canvas.Save();
        canvas.SetMatrix(Painter.ToSkia(opened.Space * view));
        var (min, max) = (opened.Area.Min, opened.Area.Max);
        canvas.ClipRect(new SKRect(min.X, min.Y, max.X, max.Y), SKClipOperation.Intersect, antialias: opened.Space.M12 != 0);
        // A shape needs a layer, a second save on top of the clip's; Close restores both.
        if (opened.Sprite != null)
            canvas.SaveLayer();
        canvas.ResetMatrix();
        _open.Add((mask, view));
    }

    private void Close()
    {
        var (mask, view) = _open[^1];
        _open.RemoveAt(_open.Count - 1);
        ref readonly var closed = ref list.Mask(mask);
        var canvas = painter.Settle();
        if (closed.Sprite is { } sprite)
        {
            canvas.SetMatrix(Painter.ToSkia(Matrix3x2.CreateScale(1, -1) * closed.Space * view));
            // Without pixels there is nothing to cut with yet, so the layer is emptied rather than
            // shown uncut.
            if (painter.PixelsOf(sprite) == null)
                canvas.Clear();
            canvas.DrawSprite(sprite, new SKRect(closed.Area.Min.X, -closed.Area.Max.Y, closed.Area.Max.X, -closed.Area.Min.Y), KeepBelow);
            canvas.Restore();
        }
        canvas.Restore();
    }
}
