using System.Numerics;

namespace Orvel.Engine;

/// <summary>Leads the touches and the wheel of a frame to the elements below them.</summary>
internal static class PointerRouter
{
    private static readonly Pointer[] Pointers = [new(0), new(1)];
    private static readonly Queue<(Vector2 Position, Vector2 Steps)> Turns = new();
    private static Vector2? _hovering;

    /// <summary>Tells where each press began, before the pressed object hears of it; open lists and text fields end with one beside them.</summary>
    public static event Action<SceneObject?>? PressBegan;

    /// <summary>The object that the mouse rests over without a button.</summary>
    public static SceneObject? Hovered { get; private set; }

    public static void Turn(Vector2 position, Vector2 steps) => Turns.Enqueue((position, steps));

    public static void Dispatch()
    {
        foreach (var touch in Input.Touches)
            if (!touch.IsImitated)
                Pointers[touch.Number].Follow(touch);
        Hover(Input.Touches.IsEmpty ? TouchSource.Hovering : null);
        while (Turns.TryDequeue(out var turn))
            Deliver(turn.Position, turn.Steps);
    }

    public static void Reset()
    {
        foreach (var pointer in Pointers)
            pointer.Forget();
        Turns.Clear();
        Hover(null);
        PressBegan = null;
    }

    internal static void TellPressBegan(SceneObject? pressed) => PressBegan?.Invoke(pressed);

    /// <summary>The object itself or the nearest one above it with a component of this type at work.</summary>
    public static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        for (var at = from; at != null; at = at.Parent)
            foreach (var component in at.ComponentSpan)
                if (component is T && component.IsAwake)
                    return at;
        return null;
    }

    /// <summary>Looks anew only when the mouse has moved.</summary>
    private static void Hover(Vector2? place)
    {
        if (place == _hovering)
            return;
        _hovering = place;
        Hovered = place is { } point ? Nearest<IPointerTarget>(TouchMap.Topmost(point)) : null;
    }

    private static void Deliver(Vector2 position, Vector2 steps)
    {
        for (var at = Nearest<IWheelTarget>(TouchMap.Topmost(position)); at != null; at = Nearest<IWheelTarget>(at.Parent))
            if (at.Get<IWheelTarget>()!.WheelTurned(steps))
                return;
        if (Input.ImitatesPinch)
            PinchImitation.Turn(position, steps.Y);
    }
}
