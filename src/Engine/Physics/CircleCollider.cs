/*
 * Gives the physics a circle that stays round under uneven scaling, rebuilt by Collider.Place
 * after a change.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;

namespace Orvel.Engine;

public sealed class CircleCollider : CentredCollider
{
    private float _radius = 0.5f;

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

    private protected override IEnumerable<Shape> MakeShapes(Matrix3x2 toBody)
    {
        // Keeps the area: scales 4 and 1 give factor 2. Mirroring makes the determinant negative,
        // hence Abs.
        var scale = MathF.Sqrt(MathF.Abs(toBody.GetDeterminant()));
        yield return new CircleShape(_radius * scale, 1) { Position = Vector2.Transform(Middle, toBody).ToLibrary() };
    }
}
