using Orvel.Game;
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>Waits in an open room for anybody who wants a match too, or comes into the room of somebody who waits.</summary>
[Screen(DefineOutGameUI.MATCH_MATCHING_FREE)]
public sealed class OutGame_MatchingForFreeMatch : OutGame_MatchingBase
{
    private const string RoomName = "FREE_";

    protected override async Task Search(CancellationToken stop)
    {
        while (await EnterRoom(() => EnterOpenRoom(stop)))
        {
            if (await MatchEntry.MeetAnybody(() => Decide(stop), stop))
                return;
            RoomNetwork.Client.Disconnect();
        }
    }

    /// <summary>The first one in which there is a place.</summary>
    private static async Task EnterOpenRoom(CancellationToken stop)
    {
        for (var number = 1; ; number++)
            try
            {
                await RoomTaskerNetwork.JoinOrCreateRoomAsync(RoomName + number, MatchEntry.Options, stop);
                return;
            }
            catch (JoinRoomError error) when (error.StatusCode is RoomRefusal.Full or RoomRefusal.Closed) { }
    }
}
