using System.Numerics;

namespace Orvel.Engine;

/// <summary>A contact as one of its two sides sees it.</summary>
public readonly record struct Touch(Collider Own, Collider Other, Vector2 Point);

/// <summary>
/// A component that hears of the contacts of its object, or of the colliders of its body. All are told after a physics
/// step, before the step returns: first the ends, then the begins, then who is still inside an area. Handlers may remove,
/// switch and join bodies.
/// </summary>
public interface IContactListener
{
    /// <summary>Two solid colliders meet.</summary>
    void OnTouchBegan(Touch touch) { }

    /// <summary>Two solid colliders are apart after a step. Switching one off or making it still is no end.</summary>
    void OnTouchEnded(Touch touch) { }

    /// <summary>A collider enters an area, or this area is entered.</summary>
    void OnAreaEntered(Touch touch) { }

    void OnAreaLeft(Touch touch) { }

    /// <summary>At every step while inside.</summary>
    void OnInsideArea(Touch touch) { }
}
