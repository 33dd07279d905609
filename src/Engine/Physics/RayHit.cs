using System.Numerics;

namespace Orvel.Engine;

/// <summary>Where a ray enters a collider; the share says how far along the ray.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Share);
