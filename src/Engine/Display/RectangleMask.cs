namespace Orvel.Engine;

/// <summary>Hides whatever lies below this object in the tree and outside of its rectangle.</summary>
public sealed class RectangleMask : Component;
