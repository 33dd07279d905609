namespace Orvel.Game;

/// <summary>Other players may call this method. It must expect anything that its arguments can hold.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RemoteCallAttribute : Attribute;
