using System.Numerics;

namespace Orvel.Engine;

/// <summary>A picture or a text of the interface.</summary>
public abstract class Element : Drawable, IOwnSize
{
    /// <summary>Whether a touch meets the element; otherwise it goes on to what lies behind.</summary>
    public bool IsTouchable { get; set; } = true;

    /// <summary>The size that the element has by itself, for layouts that fit their content.</summary>
    public abstract Vector2 OwnSize { get; }

    /// <summary>Gives the rectangle the size that the element has by itself.</summary>
    public virtual void UseOwnSize()
    {
        if (Object.Rectangle is { } rectangle && OwnSize is var size && size != Vector2.Zero)
            rectangle.Size = size;
    }
}
