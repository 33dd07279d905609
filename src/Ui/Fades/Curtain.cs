/*
 * Draws a ring of six quads between a fixed outer hexagon and an inner one that shrinks to the
 * middle as Share goes from 0 to 1. The constructor lays out the triangles once, and Draw
 * recomputes the points. Share keeps the value from before the frame's change, so that Draw can
 * blend between the two.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Covers the screen but for a hexagon in its middle, which turns as it closes.</summary>
public sealed class Curtain : Element
{
    private const int Corners = 6;
    private const float Turn = MathF.PI / Corners;

    /// <summary>From the middle to a corner of a hexagon that holds the whole screen.</summary>
    private const float Reach = 1280;

    private readonly Vector2[] _points = new Vector2[2 * Corners];
    private readonly Vector2[] _texture = new Vector2[2 * Corners];
    private readonly ushort[] _triangles = new ushort[6 * Corners];
    private float _share, _shareBefore;
    private long _changedFrame;

    public Curtain()
    {
        Array.Fill(_texture, new Vector2(0.5f));
        for (var i = 0; i < Corners; i++)
        {
            // Even indices are outer corners, odd ones inner; the remainder joins the last quad
            // (10, 11) to the first (0, 1).
            var (outer, inner) = (i * 2, i * 2 + 1);
            var (nextOuter, nextInner) = ((outer + 2) % _points.Length, (inner + 2) % _points.Length);
            new[] { outer, inner, nextOuter, nextOuter, inner, nextInner }.Select(static x => (ushort)x).ToArray().CopyTo(_triangles, i * 6);
        }
    }

    /// <summary>A plain one.</summary>
    public Sprite? Sprite { get; set; }

    public override Vector2 OwnSize => Screen.Size;

    /// <summary>0 is open, 1 closed.</summary>
    public float Share
    {
        get => _share;
        set
        {
            // Only a frame's first change stores the old value; otherwise a second one would make
            // the blend start midway.
            if (_changedFrame != Clock.Frame)
                (_shareBefore, _changedFrame) = (_share, Clock.Frame);
            _share = value;
        }
    }

    protected override void Draw(Painter painter)
    {
        var share = _changedFrame == Clock.Frame ? float.Lerp(_shareBefore, _share, painter.Share) : _share;
        if (Sprite == null || share <= 0)
            return;
        for (var i = 0; i < Corners; i++)
        {
            // At share 0.5, corner 1 stands at 30° × 2.5 = 75°, its inner point 640 from the
            // middle.
            var (sin, cos) = MathF.SinCos(Turn * (2 * i + share));
            (_points[i * 2], _points[i * 2 + 1]) = (new Vector2(cos, sin) * Reach, new Vector2(cos, sin) * Reach * (1 - share));
        }
        painter.Mesh(Sprite, _points, _texture, _triangles, Color.White);
    }
}
