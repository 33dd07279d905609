using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;

namespace Orvel.Engine;

public sealed class CircleCollider : Collider
{
    private float _radius = 0.5f;
    private Vector2 _middle;

    [Drawn]
    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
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
        var scale = MathF.Sqrt(MathF.Abs(toBody.GetDeterminant()));
        yield return new CircleShape(_radius * scale, 1) { Position = Vector2.Transform(_middle, toBody).ToLibrary() };
    }
}
