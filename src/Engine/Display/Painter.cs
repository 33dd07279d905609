using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// What a drawable draws with. Everything is measured in the object's own space, y up, and tinted with the drawable's
/// colour and the alpha of the groups above it. Nothing here allocates.
/// </summary>
public sealed class Painter
{
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private readonly SKPaint _paint = new() { IsAntialias = true };
    private readonly Stack<Matrix3x2> _spaces = new();
    private Matrix3x2 _space;

    /// <summary>The canvas below, for drawings that nothing else here can do. In it y goes down.</summary>
    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>Colour and alpha of the drawable and of all groups above it.</summary>
    public Color Tint { get; private set; }

    /// <summary>Where this picture stands between the last logic frame (0) and the present one (1).</summary>
    public float Share { get; private set; }

    public void Sprite(Sprite sprite, Area place) => Sprite(sprite, place, Fill.Whole, Color.White);

    /// <summary>Fills a place with a sprite: the corners of a nine-slice keep their size, margin and shadow lie around the place.</summary>
    public void Sprite(Sprite sprite, Area place, Fill fill, Color color)
    {
        Use(color);
        Canvas.DrawSprite(sprite, Down(place), _paint);
    }

    /// <summary>A plain rectangle.</summary>
    public void Box(Area place, Color color)
    {
        Use(color);
        Canvas.DrawRect(Down(place), _paint);
    }

    /// <summary>A whole picture that is no sprite, for example what a camera has drawn.</summary>
    public void Image(SKImage image, Area place)
    {
        Use(Color.White);
        Canvas.DrawImage(image, Down(place), Linear, _paint);
    }

    /// <summary>Triangles with a sprite on them; the texture points are shares of the sprite's nominal rectangle, y down.</summary>
    public void Mesh(Sprite sprite, ReadOnlySpan<Vector2> points, ReadOnlySpan<Vector2> texture, ReadOnlySpan<ushort> triangles, Color color)
    {
    }

    /// <summary>A text in its box, whose upper left corner is named.</summary>
    public void Text(TextBlock text, Vector2 upperLeft)
    {
    }

    /// <summary>Until the next <see cref="Pop"/>, everything is measured in a space within the present one.</summary>
    public void Push(in Matrix3x2 space)
    {
        _spaces.Push(_space);
        Enter(space * _space);
    }

    public void Pop() => Enter(_spaces.Pop());

    internal void Begin(SKCanvas canvas, float share)
    {
        Canvas = canvas;
        Share = share;
    }

    internal void Begin(Drawable drawable, in Matrix3x2 space, float alpha)
    {
        var color = drawable.DrawnColor;
        Tint = color.WithAlpha(color.A * alpha);
        Enter(space);
    }

    private void Enter(in Matrix3x2 space)
    {
        _space = space;
        Canvas.SetMatrix(new SKMatrix(space.M11, -space.M21, space.M31, space.M12, -space.M22, space.M32, 0, 0, 1));
    }

    private void Use(Color color) => _paint.ColorF = Tint * color;

    private static SKRect Down(Area x) => new(x.Min.X, -x.Max.Y, x.Max.X, -x.Min.Y);
}
