using Orvel.Engine;

namespace Orvel;

/// <summary>The game's own clock, also for the server beside it: without a window both go as fast as the frames.</summary>
internal sealed class GameTime : TimeProvider
{
    public override long TimestampFrequency => Clock.Wall.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() => Clock.Wall.GetUtcNow();

    public override long GetTimestamp() => Clock.Wall.GetTimestamp();
}
