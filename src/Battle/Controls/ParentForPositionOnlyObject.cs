/*
 * Sets its own world position in each late frame to that of the followed object plus a fixed
 * offset.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Stays beside another object without turning or growing with it.</summary>
public class ParentForPositionOnlyObject : Component
{
    private SceneObject? _followed;
    private Vector2 _beside;

    public void SetParentForPositionOnly(SceneObject followed, Vector2 beside) => (_followed, _beside) = (followed, beside);

    protected override void OnLateFrame()
    {
        // Once the followed object is gone, this one stays where it last was.
        if (_followed.IsAlive())
            Object.WorldPosition = _followed.WorldPosition + _beside;
    }
}
