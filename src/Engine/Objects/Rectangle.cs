using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// The layout of an object on a canvas. Its corners hang on two anchors, shares of the parent's size; y goes up.
/// Sizes that code reads are always current.
/// </summary>
public sealed class Rectangle
{
    private readonly SceneObject _owner;
    private Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f);
    private Vector2 _position, _extra, _size;

    internal Rectangle(SceneObject owner) => _owner = owner;

    /// <summary>Anchor of the lower left corner, from (0, 0) to (1, 1).</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Change(ref _anchorMin, value);
    }

    /// <summary>Anchor of the upper right corner.</summary>
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Change(ref _anchorMax, value);
    }

    /// <summary>The point that is the object's origin, as a share of its size.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => _position;
        set => Change(ref _position, value);
    }

    /// <summary>What the size has more than the distance of the anchors; with both anchors in one point, the size itself.</summary>
    public Vector2 ExtraSize
    {
        get => _extra;
        set => Change(ref _extra, value);
    }

    /// <summary>The present size. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get => _size;
        set => ExtraSize = value - (_anchorMax - _anchorMin) * ParentSize;
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => _position - _extra * _pivot;
        set
        {
            var end = OffsetMax;
            ExtraSize = end - value;
            AnchoredPosition = value + _extra * _pivot;
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => _position + _extra * (Vector2.One - _pivot);
        set
        {
            var start = OffsetMin;
            ExtraSize = value - start;
            AnchoredPosition = start + _extra * _pivot;
        }
    }

    /// <summary>The rectangle in the object's own space, whose origin is the pivot.</summary>
    public Area Area => new(-_pivot * _size, _size);

    /// <summary>Whether a point of the world lies inside.</summary>
    public bool Contains(Vector2 world) => Matrix3x2.Invert(_owner.World, out var back) && Area.Contains(Vector2.Transform(world, back));

    /// <summary>Sets the anchors and the way from each to its corner.</summary>
    internal void Set(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax)
    {
        _owner.RememberPlacement();
        (_anchorMin, _anchorMax) = (anchorMin, anchorMax);
        _extra = offsetMax - offsetMin;
        _position = offsetMin + _extra * _pivot;
        ParentResized();
        _owner.MarkMoved();
    }

    internal void CopyFrom(Rectangle other)
    {
        _pivot = other._pivot;
        Set(other._anchorMin, other._anchorMax, other.OffsetMin, other.OffsetMax);
    }

    internal Vector2 OriginInParent => AnchorInParent + _position;

    internal void SetOriginInParent(Vector2 value) => _position = value - AnchorInParent;

    internal void ParentResized()
    {
        var size = (_anchorMax - _anchorMin) * ParentSize + _extra;
        if (size == _size)
            return;
        _size = size;
        foreach (var child in _owner.ChildSpan)
            child.Rectangle?.ParentResized();
        if (_owner.IsInWorld)
            foreach (var component in _owner.ComponentSpan)
                component.TellSizeChanged();
    }

    private Vector2 ParentSize => _owner.Parent?.Rectangle?._size ?? Vector2.Zero;

    private Vector2 AnchorInParent
    {
        get
        {
            var parent = _owner.Parent?.Rectangle;
            return parent == null ? Vector2.Zero : parent._size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot);
        }
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        _owner.RememberPlacement();
        field = value;
        ParentResized();
        _owner.MarkMoved();
    }
}
