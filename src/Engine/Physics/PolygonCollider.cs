using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using Vector2 = System.Numerics.Vector2;

namespace Orvel.Engine;

/// <summary>A polygon, which may be concave; its outline can be read.</summary>
public sealed class PolygonCollider : Collider
{
    private Vector2[] _points = [];
    private Vector2[][] _pieces = [];

    /// <summary>The outline in the object's own space.</summary>
    [Drawn]
    public Vector2[] Points
    {
        get => _points;
        set
        {
            _points = value;
            Reshape();
        }
    }

    /// <summary>Convex pieces that fill the outline. Without them it is divided by itself; known cells stack more evenly.</summary>
    [Drawn]
    public Vector2[][] Pieces
    {
        get => _pieces;
        set
        {
            _pieces = value;
            Reshape();
        }
    }

    private protected override IEnumerable<Shape> MakeShapes(Matrix3x2 toBody)
    {
        if (_pieces.Length > 0)
            return _pieces.Select(piece => new PolygonShape(Brought(piece, toBody), 1));
        return _points.Length < 3
            ? []
            : Triangulate.ConvexPartition(Brought(_points, toBody), TriangulationAlgorithm.Bayazit).Select(static x => new PolygonShape(x, 1));
    }

    private static Vertices Brought(Vector2[] points, Matrix3x2 toBody)
    {
        var brought = new Vertices(points.Select(x => Vector2.Transform(x, toBody).ToLibrary()));
        if (!brought.IsCounterClockWise())
            brought.Reverse();
        return brought;
    }
}
