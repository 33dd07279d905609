using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Shows a list of any length with a few cells: those that leave at one end come back at the other with new data. The
/// controller owns the data; the scroll area stands on the same object.
/// </summary>
public partial class ExtendsScrollView : Component
{
    private const int ADD_VISIBLE_CELL = 3;

    private readonly LoopCollection<StaticScrollViewCell> cells = new();

    private TopAnchor _anchor = TopAnchor.Center;
    private Layout _layout;
    private float _spacing = 5;
    private bool _isLastItemNotSpacing;
    private float _isLastItemAddSpacing;

    private ScrollArea _scrollRect = null!;
    private IStaticScrollViewController? _controller;
    private int _cellCount;
    private float _cellSize;
    private int _maxVisibleCellCount;
    private int _renderedStartIndex;
    private float minHeight;

    /// <summary>
    /// Where the cells of varying height begin: 0, and behind each cell its end with the spacing. The last number is the
    /// height of the whole list.
    /// </summary>
    public float[] VerticalExCellPosArray { get; private set; } = [];

    /// <summary>The cells in the order in which they stand.</summary>
    public List<StaticScrollViewCell> Cells => [.. cells];

    public float horizontalNormalizedPosition
    {
        get => _scrollRect.HorizontalPosition;
        set => _scrollRect.HorizontalPosition = value;
    }

    /// <summary>1 at the top.</summary>
    public float verticalNormalizedPosition
    {
        get => _scrollRect.VerticalPosition;
        set => _scrollRect.VerticalPosition = value;
    }

    public bool ScrollEnabled
    {
        get => _scrollRect.IsOn;
        set => _scrollRect.IsOn = value;
    }

    public Rectangle ScrollViewPort => _scrollRect.Viewport.Rectangle!;

    public float GetSpacing => _spacing;

    /// <summary>It has asked for data: what comes later needs a <see cref="Reload"/>.</summary>
    public bool IsSetUp => _controller != null;

    private int PoolSize => _maxVisibleCellCount + ADD_VISIBLE_CELL;

    private float Step => _cellSize + _spacing;

    private bool IsVertical => _layout is Layout.Vertical or Layout.VerticalEx or Layout.VerticalEx2;

    private Rectangle Content => _scrollRect.Content.Rectangle!;

    /// <summary>How far the list has been moved from its beginning.</summary>
    private float Scrolled => IsVertical ? Content.AnchoredPosition.Y : -Content.AnchoredPosition.X;

    /// <summary>Shows the controller's data from the next frame on.</summary>
    /// <param name="cellsize">Length of a cell in the direction of the list.</param>
    public Routine Setup(IStaticScrollViewController controller, float cellsize) => Start(SetupSteps(controller, cellsize));

    /// <summary>Shows the data anew, from the beginning.</summary>
    public void Reload()
    {
        if (_controller == null)
            return;
        _renderedStartIndex = 0;
        BindAll();
        SetFocusTop();
    }

    /// <summary>Shows changed data where the list stands.</summary>
    public void Refresh()
    {
        if (_controller != null)
            BindAll();
    }

    public void Redraw() => UpdateCell(Vector2.Zero);

    /// <summary>Follows a movement of the list.</summary>
    public void UpdateCell(Vector2 scrolled)
    {
        if (_cellCount > 0)
            TurnCells(FirstIndexAt(Scrolled));
        if (_controller is IIStaticScrollViewInvokeCancelController { NeedCancelAction: true } pressed)
            pressed.CancelInvokes();
    }

    protected override void OnCreated()
    {
        _scrollRect = this.Get<ScrollArea>() ?? throw new InvalidOperationException($"{this} needs a scroll area on the same object.");
        _scrollRect.IsVertical = IsVertical;
        _scrollRect.IsHorizontal = !IsVertical;
        (Content.AnchorMin, Content.AnchorMax, Content.Pivot) = IsVertical
            ? (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1))
            : (Vector2.Zero, new Vector2(0, 1), new Vector2(0, 0.5f));
        (Content.AnchoredPosition, Content.ExtraSize) = (Vector2.Zero, Vector2.Zero);
    }

    protected override void OnSizeChanged()
    {
        var before = _maxVisibleCellCount;
        if (_controller != null && CountVisible() != before)
            BindAll();
    }

    private IEnumerator SetupSteps(IStaticScrollViewController controller, float cellsize)
    {
        yield return null;
        _scrollRect.Moved.Remove(UpdateCell);
        _scrollRect.Moved.Add(UpdateCell);
        (_controller, _cellSize) = (controller, cellsize);
        Reload();
        yield return null;
        _scrollRect.Position = Vector2.One;
    }

    private void BindAll()
    {
        _cellCount = _controller!.StaticScrollViewCellCount;
        if (_layout is Layout.VerticalEx or Layout.VerticalEx2)
            MeasureCells();
        Content.ExtraSize = IsVertical ? new Vector2(0, ContentLength) : new Vector2(ContentLength, 0);
        _maxVisibleCellCount = CountVisible();
        FixCellViewList();
        for (var i = PoolSize - 1; i >= 0; i--)
            Bind(cells[i], _renderedStartIndex + i);
    }

    private void MeasureCells()
    {
        VerticalExCellPosArray = new float[_cellCount + 1];
        minHeight = _cellCount == 0 ? _cellSize : float.MaxValue;
        for (var i = 0; i < _cellCount; i++)
        {
            var height = _controller!.HeightOf(i);
            minHeight = Math.Min(minHeight, height);
            VerticalExCellPosArray[i + 1] = VerticalExCellPosArray[i] + height + _spacing;
        }
    }

    private float ContentLength
    {
        get
        {
            var length = _layout is Layout.Vertical or Layout.Horizontal ? Step * _cellCount : VerticalExCellPosArray.LastOrDefault();
            return Math.Max(0, length + (_isLastItemNotSpacing ? -_spacing : _isLastItemAddSpacing));
        }
    }

    private int CountVisible() => _layout switch
    {
        Layout.VerticalEx => (int)MathF.Ceiling(ScrollViewPort.Size.Y / (minHeight + _spacing)),
        Layout.VerticalEx2 => CountVisibleFrom(_renderedStartIndex),
        Layout.Vertical => (int)MathF.Ceiling(ScrollViewPort.Size.Y / Step),
        _ => (int)MathF.Ceiling(ScrollViewPort.Size.X / Step),
    };

    private int CountVisibleFrom(int start)
    {
        var count = _maxVisibleCellCount;
        for (var i = start + 1; i < VerticalExCellPosArray.Length && PositionOf(i) - PositionOf(start) <= Object.Rectangle!.Size.Y; i++)
            count = i - start;
        return count;
    }

    private void FixCellViewList()
    {
        while (cells.Count > PoolSize)
        {
            cells[-1].cell.Object.Destroy();
            cells.RemoveAt(cells.Count - 1);
        }
        while (cells.Count < PoolSize)
        {
            var made = new StaticScrollViewCell(_controller!.InitCell());
            made.cell.Object.SetParent(_scrollRect.Content);
            made.transform.AnchorMin = made.transform.AnchorMax = made.transform.Pivot = CellAnchor;
            cells.InsertLast(made);
        }
    }

    private Vector2 CellAnchor
    {
        get
        {
            var share = (int)_anchor / 2f;
            return IsVertical ? new Vector2(share, 1) : new Vector2(0, share);
        }
    }

    /// <summary>Brings cells that have left the view to the other end, so that the first cell shows this index.</summary>
    private void TurnCells(int first)
    {
        var before = _renderedStartIndex;
        _renderedStartIndex = first;
        for (var i = Math.Max(first, before + PoolSize); i < first + PoolSize; i++)
        {
            cells.MoveNext();
            Bind(cells[-1], i);
        }
        for (var i = Math.Min(before, first + PoolSize) - 1; i >= first; i--)
        {
            cells.MoveBack();
            Bind(cells[0], i);
        }
    }

    private void Bind(StaticScrollViewCell cell, int index)
    {
        var isUsed = index < _cellCount;
        if (isUsed)
            _controller!.UpdateCell(index, cell.cell);
        cell.transform.AnchoredPosition = IsVertical ? new Vector2(0, -PositionOf(index)) : new Vector2(PositionOf(index), 0);
        cell.cell.Object.Jump();
        cell.cell.Object.IsOn = isUsed;
    }

    private float PositionOf(int index) => _layout switch
    {
        Layout.VerticalEx or Layout.VerticalEx2 => VerticalExCellPosArray.Length == 0 ? 0 : VerticalExCellPosArray[Math.Min(index, VerticalExCellPosArray.Length - 1)],
        _ => Step * index,
    };

    private int FirstIndexAt(float scrolled)
    {
        if (scrolled < 0)
            return 0;
        if (_layout != Layout.VerticalEx2)
            return (int)(scrolled / Step);
        var next = Array.FindIndex(VerticalExCellPosArray, x => scrolled <= x);
        return next < 0 ? VerticalExCellPosArray.Length : Math.Max(0, next - 1);
    }
}
