using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Collects triangles in pixels of the target that share a picture and a way of mixing, and draws them together. A colour
/// a corner tints them, so that one call draws sprites of all colours.
/// </summary>
internal sealed class TriangleBatch
{
    private const int MostPoints = 8192, MostIndices = MostPoints * 3;

    private readonly SKPoint[] _points = new SKPoint[MostPoints], _texture = new SKPoint[MostPoints];
    private readonly uint[] _colors = new uint[MostPoints];
    private readonly ushort[] _indices = new ushort[MostIndices];
    private readonly SKPaint _paint = new() { Color = SKColors.White };
    private int _pointCount, _indexCount;
    private SKImage? _image;
    private Mixing _mixing;

    public SKCanvas Canvas { get; set; } = null!;

    /// <summary>What follows shows this picture; without one it is plain colour.</summary>
    public void Use(SKImage? image, Mixing mixing)
    {
        if (image == _image && mixing == _mixing)
            return;
        Flush();
        (_image, _mixing) = (image, mixing);
    }

    /// <summary>Makes room for a shape whose corners follow; answers the number of its first corner.</summary>
    public int Reserve(int points, int indices)
    {
        if (_pointCount + points > MostPoints || _indexCount + indices > MostIndices)
            Flush();
        return _pointCount;
    }

    public void AddPoint(Vector2 place, Vector2 texture, uint color)
    {
        _points[_pointCount] = new SKPoint(place.X, place.Y);
        _texture[_pointCount] = new SKPoint(texture.X, texture.Y);
        _colors[_pointCount++] = color;
    }

    public void AddTriangle(int a, int b, int c)
    {
        _indices[_indexCount++] = (ushort)a;
        _indices[_indexCount++] = (ushort)b;
        _indices[_indexCount++] = (ushort)c;
    }

    public void Flush()
    {
        if (_indexCount > 0)
        {
            _paint.Shader = _image == null ? null : TextureShaders.For(_image);
            _mixing.Apply(_paint);
            Canvas.ResetMatrix();
            SkiaVertices.Draw(Canvas, _points.AsSpan(0, _pointCount), _texture.AsSpan(0, _pointCount), _colors.AsSpan(0, _pointCount), _indices.AsSpan(0, _indexCount), _paint);
        }
        _pointCount = _indexCount = 0;
    }

    /// <summary>At the end of a picture: lets go of what is no longer drawn.</summary>
    public void End()
    {
        Flush();
        _image = null;
        _paint.Shader = null;
        TextureShaders.ForgetGone();
    }
}
