namespace Orvel.Engine;

/// <summary>How a collider rubs and bounces; can be exchanged at any time.</summary>
public sealed record Surface(float Friction = 0.4f, float Bounce = 0, string Name = "");
