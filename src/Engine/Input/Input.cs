namespace Orvel.Engine;

/// <summary>What the player does, as the present logic frame sees it.</summary>
public static class Input
{
    /// <summary>Two taps, or two presses of the back key, within this time are meant as one.</summary>
    public const float SecondsOfDoubleTap = 0.25f;

    /// <summary>How long something stays that has come up under a finger that taps on.</summary>
    public const float SecondsToSee = 1.5f;

    private static double _wentBackAt = double.NegativeInfinity, _listensSince = double.NegativeInfinity, _shownAt = double.NegativeInfinity, _seenAt = double.NegativeInfinity;

    /// <summary>The first two touches, by number. A short one still shows its begin and its end in two frames.</summary>
    public static ReadOnlySpan<ScreenTouch> Touches => TouchSource.Touches;

    /// <summary>A touch began in this frame, wherever it was.</summary>
    public static bool HasTouchBegun
    {
        get
        {
            foreach (var touch in Touches)
                if (touch.Phase == TouchPhase.Began)
                    return true;
            return false;
        }
    }

    /// <summary>
    /// Something comes up that can't be taken back, or by which the player could spend or lose something. Whoever taps on at one place has not
    /// read it: he clicks nothing there until he has paused for half a second. All else still follows his finger.
    /// </summary>
    public static void ListenAnew() => _listensSince = Clock.RealTime;

    /// <summary>
    /// Something comes up by itself, or where a tap has just led on, and a tap there costs nothing. Whoever taps on is heard again as soon as he
    /// can have seen it, or he would think that the game hangs.
    /// </summary>
    public static void LetSee() => _shownAt = Clock.RealTime;

    /// <summary>
    /// Something comes up by itself and only once, where a tap could hide it or decide for good. No tap clicks and no back key counts before the
    /// player can have seen it, however slowly he has tapped.
    /// </summary>
    public static void LetSeeOnce() => _seenAt = Clock.RealTime + SecondsToSee;

    /// <summary>Whether a tap clicks now that goes on from one at that moment.</summary>
    internal static bool HearsTapsSince(double moment) =>
        Clock.RealTime >= _seenAt && moment > _listensSince && (moment > _shownAt || Clock.RealTime >= _shownAt + SecondsToSee);

    /// <summary>The tap that ends in this frame goes on from one before that moment, or began before it itself.</summary>
    public static bool IsTapFrom(double moment)
    {
        foreach (var touch in Touches)
            if (touch.Phase == TouchPhase.Ended && touch.TappedSince <= moment)
                return true;
        return false;
    }

    /// <summary>Off, a second finger is ignored.</summary>
    public static bool AllowsSecondTouch { get; set; } = true;

    /// <summary>
    /// On, the wheel, or a drag with the control key, moves two touches apart and together. For views that a player can
    /// zoom; elsewhere such touches would count as taps.
    /// </summary>
    public static bool ImitatesPinch { get; set; }

    /// <summary>
    /// The back key went down in this frame. Pressed twice at once, it counts once: the second press would leave what the first has led to.
    /// A text field that is being edited keeps the key for itself.
    /// </summary>
    public static bool BackWentDown { get; private set; }

    public static bool WentDown(Key key) => KeySource.WentDown(key);

    /// <summary>The first phase of a frame that the player can feel: touches, keys, and the events they cause.</summary>
    internal static void Dispatch()
    {
        TouchSource.BeginFrame();
        KeySource.BeginFrame();
        BackWentDown = KeySource.WentDown(Key.Back) && Clock.RealTime >= Math.Max(_wentBackAt + SecondsOfDoubleTap, _seenAt);
        if (BackWentDown)
            _wentBackAt = Clock.RealTime;
        PointerRouter.Dispatch();
    }

    internal static void Reset()
    {
        AllowsSecondTouch = true;
        ImitatesPinch = false;
        BackWentDown = false;
        _wentBackAt = _listensSince = _shownAt = _seenAt = double.NegativeInfinity;
        TapSeries.Reset();
        TouchSource.Reset();
        KeySource.Reset();
        PointerRouter.Reset();
        TextField.Reset();
    }
}
