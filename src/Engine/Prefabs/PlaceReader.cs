/*
 * Gathers what a file says about the place of one object and turns it into anchors and offsets, or
 * into a position where the object has no rectangle. Take is called word by word: turn, scale,
 * depth, layer and off change the target at once, while the pivot and the extents wait in fields.
 * Apply comes after the last word, because a missing side or length is decided from all of them
 * together. Files measure y downwards and the rectangle upwards, so y is turned round on the way
 * in and back.
 */
using System.Numerics;

namespace Orvel.Engine;

/// <summary>Reads where an object is: "at 40 80  size 300 90", "right 18", "stretch", "turn 12". Measures are those of the drawings.</summary>
internal sealed class PlaceReader(SceneObject target)
{
    public static readonly string[] Words =
    [
        "at", "size", "width", "height", "left", "right", "top", "bottom", "middle", "center", "stretch",
        "pivot", "turn", "scale", "depth", "layer", "off",
    ];

    /// <summary>
    /// A text of size 24 that is given only its width becomes 34 high: 24 * 1.4 = 33.6, rounded up.
    /// </summary>
    private const float LineHeight = 1.4f;

    private Extent _x, _y;
    private Vector2? _at, _pivot;

    /// <summary>
    /// The longest word of the list, 'stretch', has 7 letters, so longer names skip the search; a
    /// longer word in the list would need a higher limit.
    /// </summary>
    public static bool Knows(string word) => word.Length <= 7 && Array.IndexOf(Words, word) >= 0;

    /// <summary>Takes a word about the place and its numbers; false when the word says something else.</summary>
    public bool Take(Cursor words)
    {
        if (!words.Is(TokenKind.Word))
            return false;
        var word = words.Peek.Text;
        if (!Knows(word))
            return false;
        words.Next();
        if (!TakeAppearance(word, words))
            TakeExtent(word, words);
        return true;
    }

    /// <summary>Puts the object where the words have said. What has no length by itself and is given none cannot be seen, and is a mistake.</summary>
    public void Apply(bool stretchesByItself, SourceLine line)
    {
        if (target.Rectangle is not { } rectangle)
        {
            if (_at is { } point)
                PutAt(target, point);
            return;
        }
        if ((_pivot ?? (target.Get<Figure>() == null ? null : Figure.Footing)) is { } pivot)
            rectangle.Pivot = pivot;
        // Open means without room so far: both anchors in one point and no extra size. A rectangle
        // that already has room keeps its place when no extent was named.
        var isOpen = rectangle.AnchorMin == rectangle.AnchorMax && rectangle.ExtraSize == Vector2.Zero;
        if (!isOpen && !_x.IsSet && !_y.IsSet)
            return;
        // Without any extent, what stretches by itself fills its parent; anything else that names
        // no place, as in 'size 300 90', starts at the upper left corner.
        if (isOpen && stretchesByItself && !_x.IsSet && !_y.IsSet)
            (_x.Start, _x.End, _y.Start, _y.End) = (0, 0, 0, 0);
        else if (isOpen && !_x.IsPlaced && !_y.IsPlaced)
            (_x.Start, _y.Start) = (0, 0);
        // OwnSize may throw, so it is asked only where an open rectangle lacks a length; Resolve
        // prefers a length from the file to this one.
        var length = isOpen && !(_x.IsLengthKnown && _y.IsLengthKnown) ? OwnSize(line, stretchesByItself) : rectangle.ExtraSize;
        var (min, max, start, end) = (rectangle.AnchorMin, rectangle.AnchorMax, rectangle.OffsetMin, rectangle.OffsetMax);
        var x = _x.Resolve((min.X, start.X, max.X, end.X), length.X);
        // For 'top 20 height 90' Resolve gives anchors 0 and 0 with offsets 20 and 110, measured
        // down; below they become anchors 1 and 1 with offsets -110 and -20, so start and end
        // change places.
        var y = _y.Resolve((1 - max.Y, -end.Y, 1 - min.Y, -start.Y), length.Y);
        rectangle.Set(new(x.StartAnchor, 1 - y.EndAnchor), new(x.EndAnchor, 1 - y.StartAnchor), new(x.StartOffset, -y.EndOffset), new(x.EndOffset, -y.StartOffset));
        rectangle.AnchoredPosition *= target.DrawingUnitAround;
    }

    private Vector2 OwnSize(SourceLine line, bool mayBeEmpty)
    {
        if (target.Get<Label>() is { } label && target.Get<FitToContent>() == null)
            return _x.IsLengthKnown
                ? new Vector2(0, MathF.Ceiling(label.Size * LineHeight))
                : throw line.Fail(line.First, $"The text '{target.Name}' needs room: write 'size 300 60', 'stretch', or 'with FitToContent'.");
        if (target.Get<Figure>() != null)
            return Vector2.Zero;
        var size = target.Get<IOwnSize>()?.OwnSize ?? Vector2.Zero;
        if (size == Vector2.Zero && !mayBeEmpty && target.Get<Drawable>() != null)
            throw line.Fail(line.First, $"'{target.Name}' has no sprite to take its size from: write 'size 300 60' or 'stretch'.");
        return size;
    }

    private bool TakeAppearance(string word, Cursor words)
    {
        switch (word)
        {
            case "turn":
                target.Angle = -words.Number("degrees clockwise");
                return true;
            case "scale":
                var scale = words.Number("a factor, or one for the width and one for the height");
                // MakePiece in PrefabBuilder gives a canvas in the world the drawing unit as its
                // scale, so the factor multiplies that unit: with 0.01, 'scale 2' gives 0.02.
                target.Scale = new Vector2(scale, words.NumberOr(scale)) * (target.Rectangle == null ? 1 : target.DrawingUnitAround);
                return true;
            case "depth":
                target.Depth = words.Number();
                return true;
            case "layer":
                var layer = ValueReader.ReadLayer(words);
                foreach (var x in target.WithAllBelow())
                    x.Layer = layer;
                return true;
            case "off":
                target.IsOn = false;
                return true;
            case "pivot":
                // 'pivot 0.5 0' is the middle of the upper side and is stored as (0.5, 1).
                _pivot = new Vector2(words.Number("two shares from the upper left corner"), 1 - words.Number("a second share"));
                return true;
            default:
                return false;
        }
    }

    private void TakeExtent(string word, Cursor words)
    {
        // Take has already moved past the word, so the failure points at the token before the
        // cursor.
        if (target.Rectangle == null && word != "at")
            throw words.Line.Fail(words.Line.Tokens[words.At - 1], $"'{word}' is for objects on a canvas; this one is in the world and has no size of its own.");
        switch (word)
        {
            case "at":
                _at = new Vector2(words.Number("x and y"), words.Number("y"));
                (_x.Start, _y.Start) = (_at.Value.X, _at.Value.Y);
                break;
            case "size":
                (_x.Length, _y.Length) = (words.Number("width and height"), words.Number("the height"));
                break;
            case "width": _x.Length = words.Number(); break;
            case "height": _y.Length = words.Number(); break;
            case "left": _x.Start = words.NumberOr(0); break;
            case "right": _x.End = words.NumberOr(0); break;
            case "top": _y.Start = words.NumberOr(0); break;
            case "bottom": _y.End = words.NumberOr(0); break;
            case "middle":
                (_x.Middle, _y.Middle) = (words.Number("x and y of the middle"), words.Number("y of the middle"));
                break;
            case "center":
                (_x.Center, _y.Center) = (words.NumberOr(0), words.NumberOr(0));
                break;
            case "stretch":
                // Sides already named are kept: 'left 30 stretch 10' and 'stretch 10 left 30' both
                // give 30 at the left and 10 elsewhere.
                var margin = words.NumberOr(0);
                (_x.Start, _x.End) = (_x.Start ?? margin, _x.End ?? margin);
                (_y.Start, _y.End) = (_y.Start ?? margin, _y.End ?? margin);
                break;
        }
    }

    /// <summary>
    /// Puts an object where a drawing says, measured from its parent's upper left corner: its own corner or, where it has no
    /// rectangle, its origin.
    /// </summary>
    public static void PutAt(SceneObject target, Vector2 point)
    {
        if (target.DrawingUnitAround is var unit and < 1)
        {
            target.Position = new Vector2(point.X, -point.Y) * unit;
            return;
        }
        var corner = target.Parent is { Rectangle: { } parent } && target.Parent != Shelf.Top ? new Vector2(parent.Area.Min.X, parent.Area.Max.Y) : Vector2.Zero;
        var own = target.Rectangle is { } rectangle ? new Vector2(rectangle.Area.Min.X, rectangle.Area.Max.Y) : Vector2.Zero;
        // With the parent's area from (-400, -300) to (400, 300), the object's own from (-50, -20)
        // to (50, 20) and the point (40, 80), this is (-400 + 40 + 50, 300 - 80 - 20) = (-310,
        // 200).
        target.Position = corner + new Vector2(point.X, -point.Y) - own;
    }
}
