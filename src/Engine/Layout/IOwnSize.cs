using System.Numerics;

namespace Orvel.Engine;

/// <summary>Has a size by itself: a sprite, a text, a row with all that stands in it.</summary>
public interface IOwnSize
{
    Vector2 OwnSize { get; }
}
