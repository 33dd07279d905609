using System.Numerics;

namespace Orvel.Engine;

/// <summary>Moves its content below a viewport: by drag, wheel, bar or code. Positions are shares from 0 to 1; vertically 1 is the top.</summary>
public class ScrollArea : TouchArea, IDragTarget, IWheelTarget
{
    private const float WheelStep = 180, GlidePerFrame = 0.35f;
    private const float SpeedKeptPerSecond = 0.135f, LeastSpeed = 8, SpeedThatDropsClicks = 240;
    private const float SpringPerFrame = 0.3f, Stretch = 0.55f;

    private SceneObject? _viewport;
    private Vector2 _dragStart, _contentStart, _lastContent, _speed, _glide;
    private Vector2 _toldPosition;
    private Pointer? _finger, _drag;
    private bool _hasSpeed;

    /// <summary>What is moved: a child of the viewport.</summary>
    public SceneObject Content { get; set; } = null!;

    /// <summary>What the content is seen through; the content's parent unless another is named.</summary>
    public SceneObject Viewport
    {
        get => _viewport ?? Content.Parent ?? Object;
        set => _viewport = value;
    }

    public bool IsVertical { get; set; } = true;

    public bool IsHorizontal { get; set; }

    /// <summary>Whether the player can drag the content.</summary>
    public bool IsDraggable { get; set; } = true;

    /// <summary>Set free, the content goes wherever code puts it, and only there.</summary>
    public bool IsFree { get; set; }

    public ScrollBar? VerticalBar { get; set; }

    public ScrollBar? HorizontalBar { get; set; }

    /// <summary>Tells the new position whenever the content has moved, whoever has done it.</summary>
    public Signal<Vector2> Moved { get; } = new();

    public Vector2 Position
    {
        get => new(HorizontalPosition, VerticalPosition);
        set => (HorizontalPosition, VerticalPosition) = (value.X, value.Y);
    }

    /// <summary>0 at the left end, 1 at the right one.</summary>
    public float HorizontalPosition
    {
        get => Hidden.X > 0 ? (Viewport.Rectangle!.Area.Min.X - ContentArea.Min.X) / Hidden.X : 0;
        set => MoveTo(new Vector2(Viewport.Rectangle!.Area.Min.X - ContentArea.Min.X - Hidden.X * value, 0));
    }

    /// <summary>1 at the top, 0 at the bottom.</summary>
    public float VerticalPosition
    {
        get => Hidden.Y > 0 ? (Viewport.Rectangle!.Area.Min.Y - ContentArea.Min.Y) / Hidden.Y : 1;
        set => MoveTo(new Vector2(0, Viewport.Rectangle!.Area.Min.Y - ContentArea.Min.Y - Hidden.Y * value));
    }

    /// <summary>Ends whatever still moves the content by itself.</summary>
    public void Stop() => _speed = _glide = Vector2.Zero;

    /// <summary>Glides until this part of the content stands in the middle of the view, or as near to it as the content reaches.</summary>
    public void GlideTo(SceneObject part)
    {
        Stop();
        var (view, content) = (Viewport.Rectangle!.Area, ContentArea);
        var way = (view.Min + view.Max) / 2 - Viewport.FromWorld(part.ToWorld(Vector2.Zero));
        _glide = OnAxes(Vector2.Max(Vector2.Min(way, view.Min - content.Min), view.Max - content.Max));
    }

    public void DragAwaited(Pointer pointer)
    {
        _finger = pointer;
        if (_speed.Length() > SpeedThatDropsClicks)
            pointer.DropClick();
        Stop();
    }

    public void DragBegan(Pointer pointer)
    {
        if (_drag != null || !IsDraggable || IsFree)
            return;
        (_drag, _hasSpeed) = (pointer, false);
        _dragStart = Viewport.FromScreen(pointer.DragStart);
        _contentStart = Content.Position;
        Stop();
    }

    public void Dragged(Pointer pointer)
    {
        if (_drag != pointer)
            return;
        var way = OnAxes(Viewport.FromScreen(pointer.Position) - _dragStart);
        Content.Position = _contentStart + way;
        var outside = WayBack;
        Content.Position += outside - Stretched(outside);
    }

    public void DragEnded(Pointer pointer)
    {
        if (_drag != pointer)
            return;
        _drag = null;
        if (!_hasSpeed)
            MeasureSpeed();
    }

    public bool WheelTurned(Vector2 steps)
    {
        if (IsFree || !IsDraggable)
            return false;
        var way = new Vector2(
            IsHorizontal && Hidden.X > 0 ? (IsVertical ? 0 : steps.Y) - steps.X : 0,
            IsVertical && Hidden.Y > 0 ? -steps.Y : 0);
        _glide += way * WheelStep;
        return way != Vector2.Zero;
    }

    protected override void OnEnabled()
    {
        _toldPosition = Content.Position;
        VerticalBar?.Dragged.Add(GoToVerticalBar);
        HorizontalBar?.Dragged.Add(GoToHorizontalBar);
    }

    protected override void OnDisabled()
    {
        _drag = null;
        Stop();
        VerticalBar?.Dragged.Remove(GoToVerticalBar);
        HorizontalBar?.Dragged.Remove(GoToHorizontalBar);
    }

    protected override void OnLateFrame()
    {
        if (_drag != null)
            MeasureSpeed();
        else if (!IsFree && !IsHeld)
            MoveOn();
        _lastContent = Content.Position;
        VerticalBar?.Show(VerticalPosition, Viewport.Rectangle!.Size.Y, ContentArea.Size.Y);
        HorizontalBar?.Show(HorizontalPosition, Viewport.Rectangle!.Size.X, ContentArea.Size.X);
        if (_toldPosition == Content.Position)
            return;
        _toldPosition = Content.Position;
        Moved.Raise(Position);
    }

    /// <summary>Below a resting finger nothing moves, or a quick tap would miss what it was meant for.</summary>
    private bool IsHeld => _finger?.DragTarget == Object;

    private Area ContentArea => Content.Rectangle!.Area.Transformed(Content.LocalPlacement.Matrix);

    /// <summary>How much larger the content is than what can be seen of it.</summary>
    private Vector2 Hidden => ContentArea.Size - Viewport.Rectangle!.Size;

    /// <summary>The way that brings content which has left the view back to its edge; content that fits lies at the top and on the left.</summary>
    private Vector2 WayBack
    {
        get
        {
            var (view, content) = (Viewport.Rectangle!.Area, ContentArea);
            var (toMin, toMax) = (view.Min - content.Min, view.Max - content.Max);
            return OnAxes(new Vector2(
                Hidden.X <= 0 || toMin.X < 0 ? toMin.X : MathF.Max(toMax.X, 0),
                Hidden.Y <= 0 || toMax.Y > 0 ? toMax.Y : MathF.Min(toMin.Y, 0)));
        }
    }

    private void GoToVerticalBar(float position) => VerticalPosition = position;

    private void GoToHorizontalBar(float position) => HorizontalPosition = position;

    private void MoveTo(Vector2 way)
    {
        Stop();
        Content.Position += OnAxes(way);
    }

    /// <summary>Of a flick there may be a single frame.</summary>
    private void MeasureSpeed()
    {
        var speed = (Content.Position - _lastContent) / Clock.RealFrameTime;
        _speed = _hasSpeed ? Vector2.Lerp(_speed, speed, 0.5f) : speed;
        _hasSpeed = true;
    }

    private void MoveOn()
    {
        var step = _glide * ShareOf(GlidePerFrame);
        _glide = _glide.Length() < 1 ? Vector2.Zero : _glide - step;
        Content.Position += step + _speed * Clock.RealFrameTime;
        _speed *= MathF.Pow(SpeedKeptPerSecond, Clock.RealFrameTime);

        var back = WayBack;
        if (back != Vector2.Zero)
        {
            Stop();
            Content.Position += back.Length() < 1 ? back : back * ShareOf(SpringPerFrame);
        }
        else if (_speed.Length() < LeastSpeed)
            _speed = Vector2.Zero;
    }

    /// <summary>What a frame takes of a way, and a late one as much as those that it stands for.</summary>
    private static float ShareOf(float perFrame) => 1 - MathF.Pow(1 - perFrame, Clock.RealFrameTime * Clock.FramesPerSecond);

    /// <summary>How far content lies outside when it is pulled this far: less and less.</summary>
    private Vector2 Stretched(Vector2 pull)
    {
        var size = Viewport.Rectangle!.Size;
        return new Vector2(Stretched(pull.X, size.X), Stretched(pull.Y, size.Y));
    }

    private static float Stretched(float pull, float size) =>
        size <= 0 ? 0 : (1 - 1 / (MathF.Abs(pull) * Stretch / size + 1)) * size * MathF.Sign(pull);

    private Vector2 OnAxes(Vector2 way) => new(IsHorizontal ? way.X : 0, IsVertical ? way.Y : 0);
}
