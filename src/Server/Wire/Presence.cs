using System.Collections.Concurrent;

namespace Orvel.Server.Wire;

/// <summary>Who has been heard of lately. That is long enough for choosing a party, of which the server hears nothing.</summary>
sealed class Presence(TimeProvider time)
{
    private static readonly TimeSpan Lately = TimeSpan.FromMinutes(5);

    private readonly ConcurrentDictionary<long, long> _heardAt = [];

    public void Hear(long account) => _heardAt[account] = time.GetTimestamp();

    public bool IsAnybodyBeside(params long[] accounts) => _heardAt.Any(x => !accounts.Contains(x.Key) && time.GetElapsedTime(x.Value) <= Lately);
}
