using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Vector2 = System.Numerics.Vector2;

namespace Orvel.Engine;

public sealed class BoxCollider : Collider
{
    private Vector2 _size = Vector2.One;
    private Vector2 _middle;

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

    [Drawn]
    public Vector2 Middle
    {
        get => _middle;
        set
        {
            _middle = value;
            Reshape();
        }
    }

    private protected override IEnumerable<Shape> MakeShapes(Matrix3x2 toBody)
    {
        var half = _size / 2;
        Vector2[] corners = [_middle - half, _middle + new Vector2(half.X, -half.Y), _middle + half, _middle + new Vector2(-half.X, half.Y)];
        var brought = new Vertices(corners.Select(x => Vector2.Transform(x, toBody).ToLibrary()));
        if (!brought.IsCounterClockWise())
            brought.Reverse();
        yield return new PolygonShape(brought, 1);
    }
}
