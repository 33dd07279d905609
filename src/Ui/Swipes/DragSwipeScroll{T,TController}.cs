using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// A strip of pages without end. Three pages are enough for any number of items: the one that leaves the strip comes in again on
/// the other side. The player drags it, or code moves it by a page.
/// </summary>
public abstract class DragSwipeScroll<TDragment, TDragmentController> : TouchArea, IDragTarget
    where TDragment : Component
    where TDragmentController : Component, IDragSwipeScrollTarget<TDragment>
{
    private const float Border = 20;
    private const float FlickSeconds = 0.2f;

    private readonly Vector2[] _places = new Vector2[3];

    private TDragmentController m_controller = null!;
    private List<TDragment> m_dragments = [];
    private CarouselIndicator? m_scroll_marks;
    private SceneObject? m_rightButton;
    private SceneObject? m_leftButton;
    private float threshold = 100;

    private Pointer? _finger;
    private double _pressTime;
    private int _count;

    /// <summary>The item that the middle page shows.</summary>
    public int currentIndex { get; private set; }

    /// <summary>A finger moves the strip.</summary>
    public bool IsSwiping { get; private set; }

    /// <summary>The strip moves by itself.</summary>
    public bool IsAnimating { get; private set; }

    /// <summary>How many items there are.</summary>
    public int maxDataCount
    {
        get => _count;
        set
        {
            _count = value;
            currentIndex = Math.Clamp(currentIndex, 0, Math.Max(0, value - 1));
            m_scroll_marks?.Setup(value, currentIndex);
        }
    }

    protected float AnimationTime => 0.3f;

    protected Ease EaseType => Ease.Named("in-out-cubic")!;

    /// <summary>How long the strip rests after a move before it can be used again.</summary>
    protected virtual float EndDelayTime => 0;

    /// <summary>Shows another item without moving; the pages are to be drawn by the caller.</summary>
    public void SetCurrent(int index)
    {
        currentIndex = index;
        m_scroll_marks?.SetIndex(index);
    }

    /// <summary>The item of a page; -1 without items.</summary>
    public int GetIndex(DragmentPosition position) => _count < 1 ? -1 : ((currentIndex + (int)position) % _count + _count) % _count;

    public TDragment GetDragObject(DragmentPosition position) => m_dragments[(int)position + 1];

    public IReadOnlyList<TDragment> GetDragTargets() => m_dragments;

    public void ReDrawCall()
    {
        ReDrawCall(DragmentPosition.Center);
        ReDrawSideCall();
    }

    public void ReDrawSideCall()
    {
        ReDrawCall(DragmentPosition.Right);
        ReDrawCall(DragmentPosition.Left);
    }

    public void ReDrawCall(DragmentPosition position)
    {
        if (_count > 0)
            m_controller.SetDraw(GetDragObject(position), GetIndex(position));
    }

    /// <summary>To the item before this one.</summary>
    public void ToLeft() => Step(DragmentPosition.Left);

    /// <summary>To the item after this one.</summary>
    public void ToRight() => Step(DragmentPosition.Right);

    public bool CanNextAction() => !IsAnimating && m_controller.CanDragingAndSwiping();

    void IDragTarget.DragBegan(Pointer pointer)
    {
        if (_finger != null || !CanNextAction())
            return;
        (_finger, _pressTime) = (pointer, Clock.RealTime);
    }

    void IDragTarget.Dragged(Pointer pointer)
    {
        if (pointer != _finger || IsAnimating)
            return;
        if (!m_controller.CanDragingAndSwiping())
        {
            Shift(0);
            End();
            return;
        }
        var way = WayOf(pointer);
        if (!IsSwiping && MathF.Abs(way) > Border)
            Begin();
        if (IsSwiping)
            Shift(way);
    }

    void IDragTarget.DragEnded(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        if (!IsSwiping)
            return;
        var way = WayOf(pointer);
        var isFlick = Clock.RealTime - _pressTime < FlickSeconds;
        var direction = isFlick || MathF.Abs(way) > threshold ? -MathF.Sign(way) : 0;
        Move((DragmentPosition)direction);
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < _places.Length; i++)
            _places[i] = m_dragments[i].Object.Position;
    }

    protected override void OnDisabled() => _finger = null;

    private static float WayOf(Pointer pointer) => pointer.Position.X - pointer.PressPosition.X;

    private void Step(DragmentPosition direction)
    {
        if (!CanNextAction() || IsSwiping || _count < 1)
            return;
        Begin();
        Move(direction);
    }

    private void Begin()
    {
        IsSwiping = true;
        ShowButtons(false);
        m_controller.OnBeginDrag();
    }

    /// <summary>The pages follow the finger, by a page at the most.</summary>
    private void Shift(float way)
    {
        var width = _places[2].X - _places[1].X;
        for (var i = 0; i < _places.Length; i++)
            m_dragments[i].Object.Position = _places[i] + new Vector2(Math.Clamp(way, -width, width), 0);
    }

    /// <summary>To a neighbour, or back to the middle.</summary>
    private void Move(DragmentPosition direction)
    {
        IsAnimating = true;
        SetCurrent(Math.Max(GetIndex(direction), 0));
        if (direction != DragmentPosition.Center)
        {
            m_controller.OnChosen(currentIndex);
            BringRound(direction);
        }
        for (var i = 0; i < _places.Length; i++)
            Tween.Move(m_dragments[i].Object, _places[i], AnimationTime).With(EaseType);
        Delay.Call(End, AnimationTime + EndDelayTime, scaled: true, owner: Object);
    }

    /// <summary>The page that leaves the strip on one side comes in on the other.</summary>
    private void BringRound(DragmentPosition side)
    {
        var page = GetDragObject((DragmentPosition)(-(int)side));
        m_dragments.Remove(page);
        m_dragments.Insert(side == DragmentPosition.Right ? 2 : 0, page);
        page.Object.Position = _places[(int)side + 1];
        ReDrawCall(side);
    }

    private void End()
    {
        (IsAnimating, IsSwiping, _finger) = (false, false, null);
        ShowButtons(true);
        m_controller.OnEndControll(GetDragObject(DragmentPosition.Center), GetIndex(DragmentPosition.Center));
    }

    private void ShowButtons(bool areShown)
    {
        m_rightButton?.IsOn = areShown;
        m_leftButton?.IsOn = areShown;
    }
}
