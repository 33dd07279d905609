using System.Numerics;

namespace Orvel.Engine;

/// <summary>A touch on its way over the elements. Positions are pixels of the <see cref="Screen"/>.</summary>
public sealed class Pointer
{
    private float _slack;
    private bool _mayClick;

    internal Pointer(int number) => Number = number;

    /// <summary>0 for the first touch, 1 for the second.</summary>
    public int Number { get; }

    public Vector2 Position { get; private set; }

    public Vector2 PressPosition { get; private set; }

    /// <summary>Where the press strayed too far for a click. A drag counts from here: a quick one is far beyond when a frame sees it.</summary>
    public Vector2 DragStart { get; private set; }

    /// <summary>Since the last frame.</summary>
    public Vector2 Movement { get; private set; }

    /// <summary>The object that hears of the pointer where it is now.</summary>
    public SceneObject? Over { get; private set; }

    /// <summary>The object that was pressed; none once a drag has taken over from it.</summary>
    public SceneObject? Pressed { get; private set; }

    /// <summary>The object that takes this pointer's drag, begun or not.</summary>
    public SceneObject? DragTarget { get; private set; }

    public bool IsDragging { get; private set; }

    /// <summary>The release will be no click, for example because the press has stopped a moving list.</summary>
    public void DropClick() => _mayClick = false;

    internal void Follow(ScreenTouch touch)
    {
        Movement = touch.Movement;
        Position = touch.Position;
        var element = TouchMap.Topmost(Position);
        GoOver(PointerRouter.Nearest<IPointerTarget>(element));
        if (touch.Phase == TouchPhase.Began)
            Press(element);
        else if (touch.Movement != Vector2.Zero)
            Drag();
        if (touch.Phase == TouchPhase.Ended)
            Release(touch.IsCancelled || !Input.HearsTapsSince(touch.TappedSince));
    }

    internal void Forget()
    {
        (Over, Pressed, DragTarget) = (null, null, null);
        IsDragging = false;
    }

    private void GoOver(SceneObject? target)
    {
        if (target == Over)
            return;
        var before = Over;
        Over = target;
        Tell<IPointerTarget>(before, static (x, pointer) => x.PointerLeft(pointer));
        Tell<IPointerTarget>(target, static (x, pointer) => x.PointerEntered(pointer));
    }

    private void Press(SceneObject? element)
    {
        PressPosition = Position;
        PointerRouter.TellPressBegan(Over);
        Pressed = Over;
        DragTarget = PointerRouter.Nearest<IDragTarget>(element);
        IsDragging = false;
        _mayClick = true;
        _slack = float.PositiveInfinity;
        Tell<IDragTarget>(DragTarget, static (x, pointer) => pointer._slack = MathF.Min(pointer._slack, x.Slack));
        Tell<IDragTarget>(DragTarget, static (x, pointer) => x.DragAwaited(pointer));
        Tell<IPointerTarget>(Pressed, static (x, pointer) => x.PointerPressed(pointer));
    }

    private void Drag()
    {
        if (DragTarget == null)
            return;
        if (!IsDragging)
        {
            var way = Position - PressPosition;
            if (way.Length() < _slack)
                return;
            DragStart = PressPosition + Vector2.Normalize(way) * _slack;
            IsDragging = true;
            if (Pressed != DragTarget)
                EndPress();
            Tell<IDragTarget>(DragTarget, static (x, pointer) => x.DragBegan(pointer));
        }
        Tell<IDragTarget>(DragTarget, static (x, pointer) => x.Dragged(pointer));
    }

    private void Release(bool isCancelled)
    {
        var clicked = _mayClick && !isCancelled && !IsDragging && Pressed == Over ? Pressed : null;
        EndPress();
        Tell<IPointerTarget>(clicked, static (x, pointer) => x.PointerClicked(pointer));
        if (IsDragging)
            Tell<IDragTarget>(DragTarget, static (x, pointer) => x.DragEnded(pointer));
        GoOver(null);
        Forget();
    }

    private void EndPress()
    {
        var pressed = Pressed;
        Pressed = null;
        Tell<IPointerTarget>(pressed, static (x, pointer) => x.PointerReleased(pointer));
    }

    /// <summary>Handlers may switch off or end the object: the rest of its components then hear no more.</summary>
    private void Tell<T>(SceneObject? target, Action<T, Pointer> what) where T : class
    {
        for (var i = 0; target is { IsActive: true } && i < target.Components.Count; i++)
        {
            if (target.Components[i] is not { IsAwake: true } component || component is not T listener)
                continue;
            try { what(listener, this); }
            catch (Exception error) { Errors.Report(component.ToString(), error); }
        }
    }
}
