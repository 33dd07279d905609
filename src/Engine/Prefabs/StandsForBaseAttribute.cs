namespace Orvel.Engine;

/// <summary>Marks a component of the game that files get instead of its base: every 'button' is then one of the game's own.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StandsForBaseAttribute : Attribute;
