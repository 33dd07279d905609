using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Draws falling blocks aside, or blows them away, as long as they are near.</summary>
public abstract class ForcePoint : DisturbObject, IContactListener
{
    private const float FORCEPOWER = 25;

    /// <summary>1 draws near, −1 blows away.</summary>
    protected abstract int Direction { get; }

    public void OnAreaEntered(Touch touch) => OnInsideArea(touch);

    public void OnInsideArea(Touch touch)
    {
        if (!isAppeared || isEnd || touch.Other.Object.Above<OrvelObject>() is not { } block || !IsFalling(block))
            return;
        var side = Object.WorldPosition.X < block.Object.WorldPosition.X ? -1 : 1;
        block.SetDisturbForcePower(Statuses.GetCrossWind_ForcePower() + new Vector2(FORCEPOWER * side * Direction, 0));
    }

    /// <summary>Only the wind is left.</summary>
    public void OnAreaLeft(Touch touch)
    {
        if (touch.Other.Object.Above<OrvelObject>() is { } block && IsFalling(block))
            block.SetDisturbForcePower(Statuses.GetCrossWind_ForcePower());
    }
}
