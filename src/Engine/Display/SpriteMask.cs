namespace Orvel.Engine;

/// <summary>Shows what lies below this object in the tree only where the sprite has colour; the sprite fills the object's rectangle.</summary>
public sealed class SpriteMask : Component
{
    public Sprite? Sprite { get; set; }
}
