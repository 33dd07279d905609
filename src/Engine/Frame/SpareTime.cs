namespace Orvel.Engine;

/// <summary>
/// What a frame leaves to work that can wait, such as reading the next screen. Whoever has much of it asks before each piece,
/// so that no frame gets long by it. Where nobody watches, there is always time.
/// </summary>
internal static class SpareTime
{
    private const double Milliseconds = 8;

    /// <summary>Ends at once, or in the next frame when this one has done enough.</summary>
    public static Task Ask() => FrameLoop.Draw != null && FrameStatistics.MillisecondsOfFrame > Milliseconds ? Delay.NextFrame() : Task.CompletedTask;
}
