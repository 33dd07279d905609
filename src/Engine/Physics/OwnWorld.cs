namespace Orvel.Engine;

/// <summary>Gives all bodies below its object a world of their own.</summary>
public sealed class OwnWorld : Component
{
    public PhysicsWorld World { get; } = new();
}
