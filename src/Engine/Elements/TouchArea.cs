using System.Numerics;

namespace Orvel.Engine;

/// <summary>Shows nothing, but can be touched everywhere. What takes drags derives from it: they begin between its elements, too.</summary>
public abstract class TouchArea : Element
{
    public override Vector2 OwnSize => Vector2.Zero;

    protected internal override void Draw(Painter painter) { }
}
