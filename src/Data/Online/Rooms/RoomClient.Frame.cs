using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>What a client does in every frame of its game.</summary>
public sealed partial class RoomClient
{
    private static readonly TimeSpan LongestRequest = TimeSpan.FromSeconds(10), BeatInterval = TimeSpan.FromSeconds(1);

    private long _awaitedSince, _beatenAt;
    private bool _wasLoading, _wasInRoom;
    private RoomEntry _entry;

    /// <summary>Reads what has come and tells it to the receivers; once a frame, before anything else moves.</summary>
    public void Dispatch()
    {
        var inbox = _inbox;
        while (inbox == _inbox && inbox.Take() is { } message)
            if (State != ClientState.Disconnecting)
                Read(message);
        if (inbox == _inbox && inbox.EndedBy != DisconnectCause.None && State != ClientState.Disconnected)
            End(inbox.EndedBy);
    }

    /// <summary>At the end of a frame: says that the game goes on, and gives up what gets no answer.</summary>
    public void Write()
    {
        if (State is ClientState.Disconnected or ClientState.Disconnecting)
            return;
        if (IsLoading != _wasLoading || time.GetElapsedTime(_beatenAt) >= BeatInterval)
            Beat();
        if (State is ClientState.Connecting or ClientState.Joining or ClientState.Leaving && time.GetElapsedTime(_awaitedSince) >= LongestRequest)
            GiveUp();
    }

    private void Beat()
    {
        (_beatenAt, _wasLoading) = (time.GetTimestamp(), IsLoading);
        _line!.Send(_inbox.HallClock.Beat(IsLoading));
    }

    private void Await(ClientState state) => (State, _awaitedSince) = (state, time.GetTimestamp());

    /// <summary>A late answer to the request counts no more; the hall is told to forget it.</summary>
    private void GiveUp()
    {
        var inbox = _inbox;
        if (State == ClientState.Connecting)
        {
            inbox.End(DisconnectCause.NoAnswer);
            _line!.Close();
            return;
        }
        if (State == ClientState.Joining)
        {
            _line!.Send(new LeaveRoom());
            inbox.Add(new RoomRefused(_request, _entry == RoomEntry.Create, RoomRefusal.NoAnswer, "The server does not answer."));
        }
        else
        {
            inbox.Add(new RoomLeft());
        }
        _awaitedSince = time.GetTimestamp();
    }
}
