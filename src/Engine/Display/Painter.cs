using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// What a drawable draws with. Everything is measured in the object's own space, y up, and tinted with the drawable's
/// colour and the alpha of the groups above it. Nothing here allocates.
/// </summary>
public sealed class Painter
{
    /// <summary>Sprites are not halved any further than this.</summary>
    private const int SmallestSide = 16;

    /// <summary>Pixels from which on a white sprite is worth a batch of its own: without a texture it takes half the time.</summary>
    private const float LargePlace = 100 * 100;

    private readonly TriangleBatch _batch = new();
    private readonly SpriteShaper _shaper;
    private readonly TextPainter _texts = new();
    private readonly Stack<Matrix3x2> _spaces = new();
    private Matrix3x2 _space, _down;
    private SKCanvas _canvas = null!;
    private SKRect _visible;
    private Mixing _mixing;
    private readonly SKPaint _fading = new();
    private float _unit = 1, _wholeAlpha;

    internal Painter() => _shaper = new SpriteShaper(_batch);

    /// <summary>Skia's canvas, for drawings that nothing else here can do. In it y goes down.</summary>
    public SKCanvas Canvas
    {
        get
        {
            _batch.Flush();
            _canvas.SetMatrix(ToSkia(_down));
            return _canvas;
        }
    }

    /// <summary>Colour and alpha of the drawable and of all groups above it.</summary>
    public Color Tint { get; private set; }

    /// <summary>Where this picture stands between the last logic frame (0) and the present one (1).</summary>
    public float Share { get; private set; }

    /// <summary>Waits for pictures that are still being loaded, instead of leaving them out.</summary>
    internal bool IsPatient { get; set; }

    public void Sprite(Sprite sprite, Area place) => Sprite(sprite, place, Fill.Whole, Color.White);

    /// <summary>Fills a place with a sprite: the corners of a nine-slice keep their size, margin and shadow lie around the place.</summary>
    public void Sprite(Sprite sprite, Area place, Fill fill, Color color)
    {
        var isHidden = fill.Amount <= 0 || !IsVisible(place, MathF.Max(MathF.Max(sprite.Margin.Left, sprite.Margin.Right), MathF.Max(sprite.Margin.Top, sprite.Margin.Bottom)));
        if (isHidden)
            return;
        sprite = Fitting(sprite, place);
        if (PixelsOf(sprite) is not { } image)
            return;
        if (fill.Amount >= 1 && sprite.IsWhite && place.Size.X * place.Size.Y * MathF.Abs(_space.GetDeterminant()) > LargePlace)
        {
            Box(place, color);
            return;
        }
        _shaper.Add(sprite, image, _mixing, Down(place), _unit, fill, _down, Packed(color));
    }

    /// <summary>A plain rectangle.</summary>
    public void Box(Area place, Color color)
    {
        if (!IsVisible(place, 0))
            return;
        _batch.Use(null, _mixing);
        AddQuad(place, default, color);
    }

    /// <summary>A whole picture that is no sprite, for example what a camera has drawn.</summary>
    public void Image(SKImage image, Area place)
    {
        if (!IsVisible(place, 0))
            return;
        _batch.Use(image, _mixing);
        AddQuad(place, new Vector2(image.Width, image.Height), Color.White);
    }

    /// <summary>Triangles with a sprite on them; the texture points are shares of the sprite's nominal rectangle, y down.</summary>
    public void Mesh(Sprite sprite, ReadOnlySpan<Vector2> points, ReadOnlySpan<Vector2> texture, ReadOnlySpan<ushort> triangles, Color color)
    {
        if (PixelsOf(sprite) is not { } image)
            return;
        _batch.Use(image, _mixing);
        var corner = new Vector2(sprite.Source.Left + sprite.Margin.Left * sprite.Scale, sprite.Source.Top + sprite.Margin.Top * sprite.Scale);
        var size = new Vector2(sprite.Size.Width, sprite.Size.Height) * sprite.Scale;
        var packed = Packed(color);
        var first = _batch.Reserve(points.Length, triangles.Length);
        for (var i = 0; i < points.Length; i++)
            _batch.AddPoint(Vector2.Transform(points[i], _space), corner + texture[i] * size, packed);
        for (var i = 0; i < triangles.Length; i += 3)
            _batch.AddTriangle(first + triangles[i], first + triangles[i + 1], first + triangles[i + 2]);
    }

    /// <summary>A text in its box, whose upper left corner is named.</summary>
    public void Text(TextBlock text, Vector2 upperLeft)
    {
        if (Tint.A <= 0 || text.Text == "")
            return;
        var canvas = Canvas;
        canvas.Translate(upperLeft.X, -upperLeft.Y);
        canvas.Scale(_unit);
        _texts.Draw(canvas, text, Tint, _mixing);
    }

    /// <summary>Until the next <see cref="Pop"/>, everything is measured in a space within the present one.</summary>
    public void Push(in Matrix3x2 space)
    {
        _spaces.Push(_space);
        Enter(space * _space);
    }

    public void Pop() => Enter(_spaces.Pop());

    /// <summary>Until <see cref="EndWhole"/>, what is drawn fades as one picture: a piece in front hides those behind it all the way.</summary>
    public void BeginWhole(Area place)
    {
        _fading.Color = SKColors.White.WithAlpha((byte)(Tint.A * 255));
        Canvas.SaveLayer(Down(place), _fading);
        (_wholeAlpha, Tint) = (Tint.A, Tint.WithAlpha(1));
    }

    public void EndWhole()
    {
        Settle().Restore();
        Tint = Tint.WithAlpha(_wholeAlpha);
    }

    internal void Begin(SKCanvas canvas, float share)
    {
        (_canvas, Share) = (canvas, share);
        _batch.Canvas = canvas;
        FollowClip();
    }

    internal void End() => _batch.End();

    /// <summary>To be called after each change of the clip.</summary>
    internal void FollowClip() => _visible = _canvas.DeviceClipBounds;

    /// <summary>Draws all that waits, so that the canvas itself can be changed.</summary>
    internal SKCanvas Settle()
    {
        _batch.Flush();
        return _canvas;
    }

    /// <param name="space">From the drawable's own space to the pixels of the canvas.</param>
    internal void Draw(Drawable drawable, in Matrix3x2 space, float alpha)
    {
        var color = drawable.DrawnColor(Share);
        var material = drawable.MaterialOrNone;
        if (material != null)
            color *= material.Tint;
        Tint = color.WithAlpha(color.A * alpha);
        _unit = drawable.Object.DrawingUnit;
        _mixing = new Mixing(material?.Blend ?? BlendMode.Normal, drawable.Whiteness);
        _spaces.Clear();
        Enter(space);
        try { drawable.Draw(this); }
        catch (Exception error) { Errors.Report(drawable.ToString(), error); }
    }

    private void Enter(in Matrix3x2 space)
    {
        _space = space;
        _down = Matrix3x2.CreateScale(1, -1) * space;
    }

    /// <summary>None while the sprite's page is being loaded.</summary>
    internal SKImage? PixelsOf(Sprite sprite) => IsPatient ? sprite.Page.LoadHere() : sprite.Image;

    /// <summary>Where several pixels of a sprite would fall on one of the picture, which flickers when it moves, one with fewer of them.</summary>
    private Sprite Fitting(Sprite sprite, Area place)
    {
        var wide = new Vector2(_space.M11, _space.M12).Length() * place.Size.X / sprite.Size.Width;
        var high = new Vector2(_space.M21, _space.M22).Length() * place.Size.Y / sprite.Size.Height;
        while (MathF.Max(wide, high) < sprite.Scale / 2 && sprite.Source.Width > SmallestSide && sprite.Source.Height > SmallestSide && (IsPatient || sprite.Half.Image != null))
            sprite = sprite.Half;
        return sprite;
    }

    private void AddQuad(Area place, Vector2 texture, Color color)
    {
        var packed = Packed(color);
        var (min, max) = (place.Min, place.Max);
        var first = _batch.Reserve(4, 6);
        _batch.AddPoint(Vector2.Transform(new Vector2(min.X, max.Y), _space), Vector2.Zero, packed);
        _batch.AddPoint(Vector2.Transform(max, _space), texture with { Y = 0 }, packed);
        _batch.AddPoint(Vector2.Transform(min, _space), texture with { X = 0 }, packed);
        _batch.AddPoint(Vector2.Transform(new Vector2(max.X, min.Y), _space), texture, packed);
        _batch.AddTriangle(first, first + 1, first + 2);
        _batch.AddTriangle(first + 1, first + 3, first + 2);
    }

    private bool IsVisible(Area place, float margin)
    {
        if (Tint.A <= 0)
            return false;
        var border = new Vector2(margin * _unit);
        var pixels = new Area(place.Min - border, place.Size + border * 2).Transformed(_space);
        return pixels.Min.X < _visible.Right && pixels.Max.X > _visible.Left && pixels.Min.Y < _visible.Bottom && pixels.Max.Y > _visible.Top;
    }

    private uint Packed(Color color) => (uint)(SKColor)(Tint * color);

    private static SKRect Down(Area x) => new(x.Min.X, -x.Max.Y, x.Max.X, -x.Min.Y);

    internal static SKMatrix ToSkia(in Matrix3x2 x) => new(x.M11, x.M21, x.M31, x.M12, x.M22, x.M32, 0, 0, 1);
}
