using System.Numerics;

namespace Orvel.Engine;

/// <summary>A component that the wheel moves while the mouse is over it.</summary>
public interface IWheelTarget
{
    /// <summary>Steps to the right and upwards. False when they mean nothing here, so that a parent may take them.</summary>
    bool WheelTurned(Vector2 steps);
}
