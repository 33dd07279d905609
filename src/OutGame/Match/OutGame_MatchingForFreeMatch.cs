using Orvel.Game;
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>Waits in an open room for anybody who wants a match too, or comes into the room of somebody who waits.</summary>
[Screen(DefineOutGameUI.MATCH_MATCHING_FREE)]
public sealed class OutGame_MatchingForFreeMatch : OutGame_MatchingBase
{
    private const string RoomName = "FREE_", FirstRoom = RoomName + "1";

    /// <summary>Who comes looks into the first room first, so nobody waits for ever in another one.</summary>
    private const double LongestWaitElsewhere = 10;

    protected override async Task Search(CancellationToken stop)
    {
        while (await EnterRoom(() => EnterOpenRoom(stop)))
        {
            double? seconds = RoomNetwork.Client.CurrentRoom?.Name == FirstRoom ? null : LongestWaitElsewhere;
            if (await MatchEntry.MeetAnybody(seconds, stop) is not { } begin)
                continue;
            await Decide(stop);
            if (await Agree(stop))
            {
                begin();
                return;
            }
            IsDecided = false;
        }
    }

    /// <summary>The first one in which there is a place. Into a closed one only a seat leads that was kept since the last match.</summary>
    private static async Task EnterOpenRoom(CancellationToken stop)
    {
        for (var number = 1; ; number++)
            try
            {
                MatchEntry.ShareParty();
                await RoomTaskerNetwork.JoinOrCreateRoomAsync(RoomName + number, MatchEntry.Options, stop);
                if (RoomNetwork.Client.CurrentRoom is not { IsOpen: false })
                    return;
                await MatchEntry.Connect(stop);
            }
            catch (JoinRoomError error) when (error.StatusCode is RoomRefusal.Full or RoomRefusal.Closed) { }
    }
}
