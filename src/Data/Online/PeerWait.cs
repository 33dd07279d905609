using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Waits for something that other players must do. It ends in any case, and whoever waits must have an answer to each end. The limit
/// is a time on the wall, so that neither a pause nor a frozen game makes it longer.
/// </summary>
public static class PeerWait
{
    /// <param name="isDone">Asked once a frame.</param>
    /// <param name="seconds">None for what people decide.</param>
    /// <param name="areOthersGone">Says when nobody is left to wait for; otherwise that is when nobody else is in the room.</param>
    public static async Task<PeerWaitEnd> Until(Func<bool> isDone, double? seconds = null, Func<bool>? areOthersGone = null, CancellationToken token = default)
    {
        var begun = Clock.Wall.GetTimestamp();
        areOthersGone ??= static () => !RoomNetwork.Client.HasCompany;
        while (true)
        {
            if (isDone())
                return PeerWaitEnd.Done;
            if (!RoomNetwork.Client.InRoom)
                return PeerWaitEnd.RoomLost;
            if (areOthersGone())
                return PeerWaitEnd.OthersGone;
            if (Clock.Wall.GetElapsedTime(begun).TotalSeconds >= seconds)
                return PeerWaitEnd.TimeOver;
            await Delay.NextFrame(token);
        }
    }
}
