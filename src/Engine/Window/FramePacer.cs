namespace Orvel.Engine;

/// <summary>
/// Owns time: says when logic frames are due, 30 a second, and where a picture stands between two of them. All times are
/// seconds of one steady clock.
/// </summary>
internal sealed class FramePacer
{
    /// <summary>A frame may come this much too early, or the clocks of display and machine would beat against each other.</summary>
    private const double Tolerance = 0.002;

    private const double LogicPeriod = 1.0 / Clock.FramesPerSecond;

    /// <summary>Weight of the latest picture in the average cost.</summary>
    private const double Freshness = 0.1;

    private double _due, _pictureDue, _drawCost;

    /// <summary>Seconds between two pictures of the display.</summary>
    public double DisplayPeriod { get; set; } = 1.0 / 60;

    /// <summary>Begins anew after a pause: the time since then doesn't count.</summary>
    public void Restart(double now) => _due = now;

    /// <summary>The thirtieths of a second that the logic frame counts which is due now; 0 while none is.</summary>
    public int TakeTicks(double now)
    {
        if (now < _due - Tolerance)
            return 0;
        var ticks = 1 + (int)((now - _due) / LogicPeriod);
        if (ticks > Clock.MostTicksInOneFrame)
            (ticks, _due) = (Clock.MostTicksInOneFrame, now - (Clock.MostTicksInOneFrame - 1) * LogicPeriod);
        _due += ticks * LogicPeriod;
        return ticks;
    }

    /// <summary>
    /// Where a picture that is shown next stands between the last logic frame (0) and the present one (1): the last picture
    /// before the next logic frame shows the present one as it is.
    /// </summary>
    public float ShareAt(double now) =>
        DrawsBetweenFrames ? (float)Math.Clamp(1 - (_due - now - DisplayPeriod) / LogicPeriod, 0, 1) : 1;

    /// <summary>Whether there is time for a picture before the next logic frame, and the display would show it.</summary>
    public bool IsPictureDue(double now) =>
        DrawsBetweenFrames && now >= _pictureDue - Tolerance && now + _drawCost < _due;

    public void PictureDrawn(double begun, double now)
    {
        _pictureDue = Math.Max(_pictureDue + DisplayPeriod, begun + DisplayPeriod / 2);
        _drawCost += (now - begun - _drawCost) * Freshness;
    }

    /// <summary>How long to sleep until something is due, with the window's events fetched in between.</summary>
    public double TimeToSleep(double now)
    {
        var next = DrawsBetweenFrames && _pictureDue < _due && _pictureDue + _drawCost < _due ? _pictureDue : _due;
        return Math.Clamp(next - now, 0, DisplayPeriod);
    }

    private bool DrawsBetweenFrames => DisplayPeriod < LogicPeriod * 0.75 && _drawCost < DisplayPeriod;
}
