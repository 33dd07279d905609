using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Leafs through pages in a circle, one for each stroke of a finger. Somebody else shows them.</summary>
public class SwipeScroll : TouchArea, IDragTarget
{
    /// <summary>How far a finger has to go.</summary>
    protected float threshold = 100;
    protected CarouselIndicator? m_scroll_marks;

    private int _count;

    /// <summary>Tells the new page.</summary>
    public Signal<int> OnChangeEvent { get; } = new();

    public int current { get; private set; }

    public float Slack => 50;

    /// <summary>How many pages there are.</summary>
    public int m_max_data
    {
        get => _count;
        set
        {
            _count = value;
            m_scroll_marks?.Setup(value, current);
        }
    }

    public void ToLeft() => Leaf(-1);

    public void ToRight() => Leaf(1);

    /// <summary>Goes there without telling it.</summary>
    public void SetCurrent(int page)
    {
        current = page;
        m_scroll_marks?.SetIndex(page);
    }

    public void DragEnded(Pointer pointer)
    {
        var way = pointer.Position.X - pointer.PressPosition.X;
        if (MathF.Abs(way) >= threshold && TouchGuardManager.InstanceOrNone is not { IsGuardScreen: true })
            Leaf(-MathF.Sign(way));
    }

    private void Leaf(int way)
    {
        if (_count < 2)
            return;
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_SWIPE);
        SetCurrent((current + way + _count) % _count);
        OnChangeEvent.Raise(current);
    }
}
