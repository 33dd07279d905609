using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Pages turn with a swipe: tells 1 for the next one, -1 for the one before. A list below it still moves up and down.</summary>
public sealed class DragEventArea : TouchArea, IDragTarget
{
    private const float REACTION_DISTANCE = 50;

    public float Slack => REACTION_DISTANCE;

    public Signal<int> OnDrag { get; } = new();

    public void DragEnded(Pointer pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (MathF.Abs(way.X) > MathF.Max(REACTION_DISTANCE, MathF.Abs(way.Y)) && TouchGuardManager.InstanceOrNone is not { IsGuardScreen: true })
            OnDrag.Raise(way.X > 0 ? -1 : 1);
    }
}
