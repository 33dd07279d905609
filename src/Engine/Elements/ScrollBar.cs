using System.Numerics;

namespace Orvel.Engine;

/// <summary>Shows which part of a content is seen, and lets the player drag it. Its rectangle is the track. It hides when there is nothing to scroll.</summary>
public sealed class ScrollBar : Component, IPointerTarget, IDragTarget
{
    private const float ShortestThumb = 60;

    private float _grip;

    /// <summary>Moved and stretched along the track; a child of it.</summary>
    public SceneObject Thumb { get; set; } = null!;

    public bool IsHorizontal { get; set; }

    /// <summary>From 0 to 1; vertically 1 is the top.</summary>
    public float Value { get; private set; } = 1;

    internal Signal<float> Dragged { get; } = new();

    void IPointerTarget.PointerPressed(Pointer pointer)
    {
        var thumb = Along(Thumb.Rectangle!.Size);
        _grip = Along(Thumb.FromScreen(pointer.Position) - Thumb.Rectangle.Area.Min);
        if (_grip >= 0 && _grip <= thumb)
            return;
        _grip = thumb / 2;
        Follow(pointer);
    }

    void IDragTarget.Dragged(Pointer pointer) => Follow(pointer);

    internal void Show(float value, float seen, float whole)
    {
        Value = value;
        Object.IsOn = whole > seen + 0.5f;
        if (!Object.IsOn)
            return;
        var track = Along(Object.Rectangle!.Size);
        var length = Math.Clamp(track * seen / whole, MathF.Min(ShortestThumb, track), track);
        var start = Math.Clamp(value, 0, 1) * (track - length);
        var thumb = Thumb.Rectangle!;
        thumb.Size = IsHorizontal ? thumb.Size with { X = length } : thumb.Size with { Y = length };
        var place = Object.Rectangle.Area.Min + (IsHorizontal ? new Vector2(start, 0) : new Vector2(0, start)) + thumb.Size * thumb.Pivot;
        Thumb.Position = IsHorizontal ? Thumb.Position with { X = place.X } : Thumb.Position with { Y = place.Y };
    }

    private void Follow(Pointer pointer)
    {
        var room = Along(Object.Rectangle!.Size) - Along(Thumb.Rectangle!.Size);
        if (room > 0)
            Dragged.Raise(Math.Clamp((Along(Object.FromScreen(pointer.Position) - Object.Rectangle.Area.Min) - _grip) / room, 0, 1));
    }

    private float Along(Vector2 x) => IsHorizontal ? x.X : x.Y;
}
