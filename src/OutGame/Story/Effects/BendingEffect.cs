using System.Numerics;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Bends the picture: a net of points is drawn where it belongs, with what lies at another place.</summary>
public abstract class BendingEffect : StoryImageEffect
{
    private const int Columns = 18, Rows = 32;

    private static readonly ushort[] Triangles = MakeTriangles();

    private readonly SKPoint[] _places = new SKPoint[(Columns + 1) * (Rows + 1)], _sources = new SKPoint[(Columns + 1) * (Rows + 1)];

    /// <summary>Where what is seen at a point comes from; both from (0, 0) to (1, 1).</summary>
    protected abstract Vector2 SourceOf(Vector2 place);

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        var size = new Vector2(picture.Width, picture.Height);
        for (var i = 0; i < _places.Length; i++)
        {
            var place = new Vector2(i % (Columns + 1) / (float)Columns, i / (Columns + 1) / (float)Rows);
            _places[i] = (SKPoint)(place * size);
            _sources[i] = (SKPoint)(Vector2.Clamp(SourceOf(place), Vector2.Zero, Vector2.One) * size);
        }
        using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
        Paint.Shader = shader;
        using var net = SKVertices.CreateCopy(SKVertexMode.Triangles, _places, _sources, null, Triangles);
        canvas.DrawVertices(net, SKBlendMode.Dst, Paint);
    }

    /// <summary>Turns a point round the middle of an ellipse by a share of a full turn that depends on its distance.</summary>
    protected static Vector2 Turn(Vector2 place, Vector2 middle, Vector2 radius, Func<float, float> angleAt)
    {
        var way = (place - middle) / radius;
        var distance = way.Length();
        return distance >= 1 ? place : middle + Vector2.Transform(way, Matrix3x2.CreateRotation(angleAt(distance))) * radius;
    }

    private static ushort[] MakeTriangles()
    {
        var triangles = new List<ushort>();
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var corner = row * (Columns + 1) + column;
                var (right, below, across) = (corner + 1, corner + Columns + 1, corner + Columns + 2);
                triangles.AddRange([(ushort)corner, (ushort)right, (ushort)below, (ushort)right, (ushort)across, (ushort)below]);
            }
        return [.. triangles];
    }
}
