using System.Numerics;

namespace Orvel.Engine;

/// <summary>Chooses a number by the place of a knob on its track, which is the slider's own rectangle.</summary>
public class Slider : Control, IDragTarget
{
    private float _least, _most = 1, _value;
    private bool _isWhole;
    private SceneObject? _fill, _knob;

    /// <summary>Tells the new value, also when code has changed it.</summary>
    public Signal<float> Changed { get; } = new();

    public float Least
    {
        get => _least;
        set
        {
            _least = value;
            Value = _value;
        }
    }

    public float Most
    {
        get => _most;
        set
        {
            _most = value;
            Value = _value;
        }
    }

    /// <summary>Whole numbers only.</summary>
    public bool IsWhole
    {
        get => _isWhole;
        set
        {
            _isWhole = value;
            Value = _value;
        }
    }

    public float Value
    {
        get => _value;
        set => Set(value, isSilent: false);
    }

    /// <summary>The value as a share of the way from least to most.</summary>
    public float Share
    {
        get => _most == _least ? 0 : (_value - _least) / (_most - _least);
        set => Value = float.Lerp(_least, _most, value);
    }

    /// <summary>Stretched from the left end of its parent to the knob.</summary>
    public SceneObject? Fill
    {
        get => _fill;
        set
        {
            _fill = value;
            ShowValue();
        }
    }

    /// <summary>Moved along its parent.</summary>
    public SceneObject? Knob
    {
        get => _knob;
        set
        {
            _knob = value;
            ShowValue();
        }
    }

    /// <summary>Changes the value without telling anyone.</summary>
    public void SetSilently(float value) => Set(value, isSilent: true);

    public override void PointerPressed(Pointer pointer)
    {
        base.PointerPressed(pointer);
        Follow(pointer);
    }

    public void Dragged(Pointer pointer) => Follow(pointer);

    /// <summary>Until now the limits may not have been known.</summary>
    protected override void OnCreated()
    {
        _value = Limited(_value);
        ShowValue();
    }

    private void Follow(Pointer pointer)
    {
        var track = Knob?.Parent ?? Object;
        if (IsUsable && track.Rectangle is { Size.X: > 0 } rectangle)
            Share = (track.FromScreen(pointer.Position).X - rectangle.Area.Min.X) / rectangle.Size.X;
    }

    private void Set(float value, bool isSilent)
    {
        if (IsCreated)
            value = Limited(value);
        if (value == _value)
            return;
        _value = value;
        ShowValue();
        if (!isSilent && Object.IsInWorld)
            Changed.Raise(value);
    }

    private float Limited(float value) => Math.Clamp(_isWhole ? MathF.Round(value) : value, _least, MathF.Max(_least, _most));

    private void ShowValue()
    {
        var share = Share;
        if (_fill?.Rectangle is { } fill)
            fill.AnchorMax = new Vector2(share, fill.AnchorMax.Y);
        if (_knob?.Rectangle is { } knob)
        {
            knob.AnchorMin = new Vector2(share, knob.AnchorMin.Y);
            knob.AnchorMax = new Vector2(share, knob.AnchorMax.Y);
        }
    }
}
