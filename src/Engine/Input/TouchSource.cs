using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Takes what fingers and mouse do at any moment and shows it to the logic frames. Nothing quick is lost: a begin and
/// what follows it never fall into one frame.
/// </summary>
internal static class TouchSource
{
    /// <summary>Device number of the mouse; fingers have numbers of their own.</summary>
    public const long Mouse = -1;

    private const int Most = 2;

    private static readonly Queue<Event> Waiting = new();
    private static readonly ScreenTouch[] Shown = new ScreenTouch[Most];
    private static readonly long[] Devices = new long[Most];
    private static int _count;

    public static ReadOnlySpan<ScreenTouch> Touches => Shown.AsSpan(0, _count);

    /// <summary>Where the mouse rests or moves; none while it is off the picture.</summary>
    public static Vector2? Hovering { get; private set; }

    /// <summary>How far the first touch has gone on since the last logic frame; for pictures between two frames.</summary>
    public static Vector2 AheadOfFrame
    {
        get
        {
            if (_count == 0 || Shown[0] is not { Number: 0, Phase: not TouchPhase.Ended, IsImitated: false } first)
                return Vector2.Zero;
            var latest = first.Position;
            foreach (var next in Waiting)
                if (next.Device == Devices[0])
                    latest = next.Position;
            return latest - first.Position;
        }
    }

    /// <summary>A touch that begins beside the picture is ignored to its end.</summary>
    public static void Begin(long device, Vector2 position)
    {
        if (Screen.Area.Contains(position))
            Waiting.Enqueue(new Event(device, TouchPhase.Began, position));
    }

    public static void Move(long device, Vector2 position)
    {
        if (device == Mouse)
            Hovering = Screen.Area.Contains(position) ? position : null;
        Waiting.Enqueue(new Event(device, TouchPhase.Moved, position));
    }

    public static void End(long device, Vector2 position, bool isCancelled = false) =>
        Waiting.Enqueue(new Event(device, TouchPhase.Ended, position, isCancelled));

    public static void BeginFrame()
    {
        ForgetEnded();
        while (Waiting.TryPeek(out var next) && FitsThisFrame(next))
            Apply(Waiting.Dequeue());
        if (PinchImitation.Advance(isFree: _count == 0 || Shown[0].IsImitated))
            ShowPinch();
    }

    public static void Reset()
    {
        Waiting.Clear();
        _count = 0;
        Hovering = null;
        PinchImitation.Reset();
    }

    private static void ForgetEnded()
    {
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            if (Shown[i].Phase == TouchPhase.Ended)
                continue;
            Shown[kept] = Shown[i] with { Phase = TouchPhase.Still, Movement = Vector2.Zero };
            Devices[kept++] = Devices[i];
        }
        _count = kept;
    }

    private static bool FitsThisFrame(Event next)
    {
        var index = IndexOf(next.Device);
        return index < 0 || Shown[index].Phase is not (TouchPhase.Began or TouchPhase.Ended);
    }

    private static void Apply(Event next)
    {
        var index = IndexOf(next.Device);
        if (index >= 0)
        {
            var before = Shown[index];
            Shown[index] = before with
            {
                Phase = next.Phase,
                Position = next.Position,
                Movement = before.Movement + next.Position - before.Position,
                IsCancelled = next.IsCancelled,
            };
        }
        else if (next.Phase == TouchPhase.Began && _count < (Input.AllowsSecondTouch ? Most : 1))
            Add(next);
    }

    /// <summary>The list stays sorted by number, also when the first finger was lifted and comes down again.</summary>
    private static void Add(Event next)
    {
        var number = _count > 0 && Shown[0].Number == 0 ? 1 : 0;
        if (number < _count)
            (Shown[1], Devices[1]) = (Shown[0], Devices[0]);
        Shown[number] = new ScreenTouch(number, TouchPhase.Began, next.Position, Vector2.Zero) { TappedSince = TapSeries.Begin(next.Position) };
        Devices[number] = next.Device;
        _count++;
    }

    private static void ShowPinch()
    {
        for (var i = 0; i < Most; i++)
        {
            var touch = PinchImitation.Touch(i);
            Shown[i] = touch with { Movement = _count == Most ? touch.Position - Shown[i].Position : Vector2.Zero };
            Devices[i] = long.MinValue + i;
        }
        _count = Most;
    }

    private static int IndexOf(long device) => Devices.AsSpan(0, _count).IndexOf(device);

    private readonly record struct Event(long Device, TouchPhase Phase, Vector2 Position, bool IsCancelled = false);
}
