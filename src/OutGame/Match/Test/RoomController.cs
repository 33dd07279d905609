/*
 * Keeps the player in the lobby, shows how full each room is, and starts a match once a second
 * player has come. After the connection OnConnectedToMaster joins the lobby, and OnRoomListUpdate
 * passes each list on to the nodes. A tap runs Wait, which joins the room, waits for somebody and
 * begins. _isWaiting holds off further taps meanwhile and tells OnDestroyed whether to disconnect.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.OutGame;

/// <summary>A fixed list of rooms. Two who enter the same one play a match.</summary>
public sealed class RoomController : Component, IRoomCallbacks
{
    private const double TimeToLook = 0.5;

    private readonly List<RoomNode> rooms = [];
    private readonly SceneObject waitingPanel = null!;
    private readonly Label _waitingText = null!;

    private bool _isWaiting;

    /// <param name="room">Counted from 0.</param>
    public void OnRoomClick(int room)
    {
        if (!_isWaiting && RoomNetwork.Client.State == ClientState.InLobby)
            Wait(rooms[room].RoomId).Forget(this);
    }

    void IRoomCallbacks.OnConnectedToMaster() => RoomNetwork.Client.JoinLobby();

    void IRoomCallbacks.OnRoomListUpdate(IReadOnlyList<RoomInfo> list)
    {
        // Goes through the fixed rooms and not through the list, so a room missing from the list
        // gets null and is shown with 0 players.
        foreach (var node in rooms)
            node.SetStatus(list.FirstOrDefault(x => x.Name == node.RoomId));
    }

    protected override void OnFirstFrame()
    {
        // Comes before connecting, so that OnConnectedToMaster finds this listener. Where
        // ConnectUsingSettings answers false, the lobby is joined directly instead.
        RoomNetwork.Tell(this);
        if (!RoomNetwork.ConnectUsingSettings(new ConnectionSettings()))
            RoomNetwork.Client.JoinLobby();
    }

    /// <summary>Nobody waits in a room for somebody who has gone.</summary>
    protected override void OnDestroyed()
    {
        if (_isWaiting)
            RoomNetwork.Client.Disconnect();
    }

    private async Task Wait(string room)
    {
        // Set before the first await, so a second tap already finds it true. The finally block
        // takes it back however the wait ends.
        _isWaiting = waitingPanel.IsOn = true;
        _waitingText.Text = $"{room}に参加中です";
        try
        {
            MatchEntry.IntroduceAnew();
            MatchEntry.ShareParty();
            await RoomTaskerNetwork.JoinOrCreateRoomAsync(room, MatchEntry.Options, EndToken);
            // Without a meeting there is nothing to begin, and the method ends without a message.
            if (await MatchEntry.MeetAnybody(seconds: null, EndToken) is not { } begin)
                return;
            await Delay.RealSeconds(TimeToLook, EndToken);
            begin();
        }
        catch (RoomTaskerError error)
        {
            var noLine = DefineTexts.GetPassingErrorString(httpCode: 0);
            Manager_MenuAndDialog.Instance.DummyDialog("対戦テスト", error is JoinRoomError refusal ? MatchEntry.ExplainRefusal(refusal, noLine) : noLine);
        }
        finally { _isWaiting = waitingPanel.IsOn = false; }
    }
}
