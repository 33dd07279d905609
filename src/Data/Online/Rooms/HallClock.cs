using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>
/// The time of the hall, the same for all clients to a few milliseconds. Each beat brings it along; the answer that came back the
/// fastest tells it best, and loses its weight slowly, so that clocks which drift apart meet again.
/// </summary>
internal sealed class HallClock(TimeProvider time)
{
    private const double Ageing = 1.1;

    private readonly Lock _lock = new();
    private double _ahead, _bestWay = double.MaxValue;

    public double Milliseconds
    {
        get
        {
            lock (_lock)
                return Own + _ahead;
        }
    }

    private double Own => (double)time.GetTimestamp() / time.TimestampFrequency * 1000;

    public Beat Beat(bool isLoading) => new(isLoading, time.GetTimestamp());

    public void Set(HallTime answer)
    {
        lock (_lock)
        {
            var way = time.GetElapsedTime(answer.SentAt).TotalMilliseconds;
            _bestWay *= Ageing;
            if (way > _bestWay)
                return;
            _bestWay = way;
            _ahead = answer.Milliseconds + way / 2 - Own;
        }
    }
}
