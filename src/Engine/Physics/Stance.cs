using System.Numerics;

namespace Orvel.Engine;

/// <summary>How a collider lies in its world. While it stays the same, so does its distance from all that stands still.</summary>
/// <param name="Shapings">How often its shapes have been made.</param>
internal readonly record struct Stance(Vector2 Position, float Angle, int Shapings);
