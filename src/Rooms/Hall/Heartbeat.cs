namespace Orvel.Rooms;

/// <summary>Whether the game of a client still goes on. A game that loads may be silent for longer, but not load for ever.</summary>
sealed class Heartbeat
{
    private static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(10), LongestSilenceInLoading = TimeSpan.FromSeconds(30), LongestLoading = TimeSpan.FromSeconds(60);

    private TimeSpan? _heardAt, _loadingSince;

    public void Hear(bool isLoading, TimeSpan now)
    {
        _heardAt = now;
        _loadingSince = isLoading ? _loadingSince ?? now : null;
    }

    /// <summary>Asked again and again; the first time counts as a beat.</summary>
    public bool HasStopped(TimeSpan now)
    {
        var silence = now - (_heardAt ??= now);
        return _loadingSince is { } since
            ? silence > LongestSilenceInLoading || now - since > LongestLoading
            : silence > LongestSilence;
    }
}
