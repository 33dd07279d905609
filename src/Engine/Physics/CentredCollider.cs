using System.Numerics;

namespace Orvel.Engine;

/// <summary>A form that lies evenly around a middle.</summary>
public abstract class CentredCollider : Collider
{
    private Vector2 _middle;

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
}
