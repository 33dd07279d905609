using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Remembers that a button of the battle is pressed, so that the same touch doesn't move the block, and tells a long tap
/// from a short one.
/// </summary>
public sealed class InMainGameButton : Component, IPointerTarget
{
    private const float CONST_LONGTIME_TAP_INGAME = 0.4f;

    /// <summary>A finger that has gone less far still rests where it has pressed.</summary>
    private const float Rest = 60;

    private Action? _tapped, _longTapped;
    private double _pressedAt;
    private bool _isLongTapTold;
    private Pointer? _pointer;
    private bool _isLeft;

    /// <summary>Set by a press; without long taps its owner clears it.</summary>
    public bool onButtonDown { get; set; }

    /// <summary>Says whether a place of the screen belongs to something before the button.</summary>
    public Func<Vector2, bool>? IsCovered { get; set; }

    /// <summary>The present press has lasted long.</summary>
    public bool isLongTap { get; private set; }

    /// <summary>A press is under way and has not left the button.</summary>
    public bool isPointTap { get; private set; }

    /// <summary>The finger that pressed it has gone on, on the button or beyond it.</summary>
    public bool IsStroked => _pointer != null && !IsAtRest(_pointer);

    /// <summary>A finger that rests has not left: something has come over the button, such as what explains it.</summary>
    private bool HasSlidOff => _isLeft && _pointer != null && !Object.AreaOnScreen().Contains(_pointer.Position);

    public void SetUpLongTap(Action action) => _longTapped += action;

    public void SetUpPointerUpCheck(Action action) => _tapped += action;

    public void PointerPressed(Pointer pointer)
    {
        if (IsCovered?.Invoke(pointer.Position) == true)
            return;
        _pressedAt = Clock.RealTime;
        onButtonDown = true;
        isPointTap = _tapped != null;
        (_pointer, _isLeft) = (pointer, false);
    }

    public void PointerReleased(Pointer pointer)
    {
        if (_longTapped != null)
            onButtonDown = false;
        if (isPointTap && !HasSlidOff)
            _tapped?.Invoke();
        isPointTap = false;
    }

    public void PointerLeft(Pointer pointer) => _isLeft = true;

    protected override void OnFrame()
    {
        isPointTap &= !HasSlidOff;
        isLongTap = onButtonDown && _longTapped != null && Clock.RealTime >= _pressedAt + CONST_LONGTIME_TAP_INGAME;
        if (isLongTap && !_isLongTapTold)
            _longTapped?.Invoke();
        _isLongTapTold = isLongTap;
    }

    private static bool IsAtRest(Pointer pointer) => Vector2.Distance(pointer.Position, pointer.PressPosition) < Rest;
}
