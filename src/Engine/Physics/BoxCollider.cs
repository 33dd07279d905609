/*
 * Gives the physics a rectangle as one convex polygon; a new size only marks the shape stale, and
 * Collider.Place later calls MakeShapes to rebuild it.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Vector2 = System.Numerics.Vector2;

namespace Orvel.Engine;

public sealed class BoxCollider : CentredCollider
{
    private Vector2 _size = Vector2.One;

    [Drawn(IsSize = true)]
    public Vector2 Size
    {
        get => _size;
        set
        {
            _size = value;
            Reshape();
        }
    }

    private protected override IEnumerable<Shape> MakeShapes(Matrix3x2 toBody)
    {
        var half = _size / 2;
        Vector2[] corners = [Middle - half, Middle + new Vector2(half.X, -half.Y), Middle + half, Middle + new Vector2(-half.X, half.Y)];
        var brought = new Vertices(corners.Select(x => Vector2.Transform(x, toBody).ToLibrary()));
        // A mirroring transform, such as scale (-1, 1), turns the corners clockwise, but the
        // polygon needs them counter-clockwise.
        if (!brought.IsCounterClockWise())
            brought.Reverse();
        yield return new PolygonShape(brought, 1);
    }
}
