using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Pages turn with a swipe: tells 1 for the next one, -1 for the one before.</summary>
public sealed class DragEventArea : Component, IDragTarget
{
    private const float REACTION_DISTANCE = 50;

    public Signal<int> OnDrag { get; } = new();

    public void DragEnded(Pointer pointer)
    {
        var way = pointer.Position.X - pointer.PressPosition.X;
        if (MathF.Abs(way) > REACTION_DISTANCE)
            OnDrag.Raise(way > 0 ? -1 : 1);
    }
}
