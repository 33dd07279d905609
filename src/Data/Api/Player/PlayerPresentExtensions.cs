/*
 * Reads a present's title and expiry; IsOver builds on End.
 */
using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerPresentExtensions
{
    extension(PlayerPresent present)
    {
        public string Title => string.IsNullOrEmpty(present.title) ? "NO_TITLE" : present.title.Replace("\\n", "\n", StringComparison.Ordinal);

        public DateTimeOffset? End => present.expire_time is { } end and not 0 ? DefineDateTime.AddUnixTime_Seconds(end) : null;

        // Where expire_time is null or 0, End is null and the comparison false: such a present
        // never runs out.
        public bool IsOver => present.End < ServerClock.Instance.GetNow();
    }
}
