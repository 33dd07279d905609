using System.Numerics;

namespace Orvel.Engine;

/// <summary>Two touches that a wheel, or a mouse that is dragged with the control key, moves apart and together.</summary>
internal static class PinchImitation
{
    private const float StartDistance = 600, LeastDistance = 60, DistanceOfStep = 120;
    private const int FramesAfterStep = 8;

    private static Vector2 _middle;
    private static float _distance, _wanted;
    private static int _framesLeft;
    private static bool _isHeld;
    private static TouchPhase _phase = TouchPhase.Ended;

    public static void Turn(Vector2 middle, float steps)
    {
        Open(middle);
        _wanted += steps * DistanceOfStep;
    }

    public static void Hold(Vector2 middle)
    {
        Open(middle);
        _isHeld = true;
    }

    /// <summary>False when nothing is held: then the mouse moves as usual.</summary>
    public static bool Drag(Vector2 position)
    {
        if (_isHeld)
            _wanted = StartDistance + (position.Y - _middle.Y) * 2;
        return _isHeld;
    }

    public static bool Release()
    {
        var wasHeld = _isHeld;
        _isHeld = false;
        return wasHeld;
    }

    /// <summary>True when the two touches are shown in this frame. Real touches end them.</summary>
    public static bool Advance(bool isFree)
    {
        if (_framesLeft == 0 || !isFree)
        {
            Reset();
            return false;
        }
        if (!_isHeld)
            _framesLeft--;
        if (_phase == TouchPhase.Ended)
            _phase = TouchPhase.Began;
        else
        {
            _distance = float.Lerp(_distance, MathF.Max(_wanted, LeastDistance), 0.5f);
            _phase = _framesLeft == 0 ? TouchPhase.Ended : TouchPhase.Moved;
        }
        return true;
    }

    public static ScreenTouch Touch(int number) =>
        new(number, _phase, _middle + new Vector2(0, number == 0 ? _distance / 2 : -_distance / 2), default) { IsImitated = true };

    public static void Reset()
    {
        _framesLeft = 0;
        _isHeld = false;
        _phase = TouchPhase.Ended;
    }

    private static void Open(Vector2 middle)
    {
        if (_framesLeft == 0)
            (_middle, _distance, _wanted) = (middle, StartDistance, StartDistance);
        _framesLeft = FramesAfterStep;
    }
}
