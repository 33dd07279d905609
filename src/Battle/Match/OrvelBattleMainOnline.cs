using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// A battle whose other side may sit at another machine. It rests while that side is silent, and gives whoever has lost the line time
/// to come back.
/// </summary>
public abstract class OrvelBattleMainOnline : OrvelBattleMain, IRoomCallbacks
{
    private const double LOST_CONNECTION_THRESHOULD_SEC = 1, UNPAUSE_WAIT_TIME = 0.25, RECONNECT_WAIT_TIME = 15, AttemptPause = 1;
    private const int LOSE_DISCONNECTED_COUNT = 4;

    private readonly TimeFactor _pause = Clock.Factor("connection");
    private double _healthyTime, _attemptTime;
    private int disconnectedCounter;

    /// <summary>Since when one of the two has been away, on the wall.</summary>
    private long? _awaySince;
    private bool isMyDisconnectedState;

    public SyncChannel Line { get; } = new();

    /// <summary>Somebody must be waited for; off for a match against the computer, and once the match is decided.</summary>
    public bool isConnectionCheckEnabled { get; protected set; }

    /// <summary>What keeps the match from going on; for the player to read.</summary>
    public string ConnectionMessage { get; private set; } = "";

    /// <summary>The match is about to go on.</summary>
    public bool IsLineBack => _healthyTime > 0;

    /// <summary>Both sides have met in the battle; before that nobody waits for a return.</summary>
    protected abstract bool HaveMet { get; }

    /// <summary>The other player is gone for good.</summary>
    protected abstract void OnOpponentLost();

    /// <summary>This player's own line is mended: he is in the room again.</summary>
    protected abstract void OnReturned();

    /// <summary>This player's own line could not be mended.</summary>
    protected abstract void OnReconnectFail();

    /// <summary>Puts the line into the room in which the two have met.</summary>
    protected void TakeLineToRoom()
    {
        NetworkObject.Line = Line;
        RoomNetwork.Tell(this);
        NetworkViews.Instantiate(nameof(NetworkObject));
        isConnectionCheckEnabled = true;
    }

    void IRoomCallbacks.OnDisconnected(DisconnectCause cause)
    {
        if (!isConnectionCheckEnabled || !HaveMet || isMyDisconnectedState)
            return;
        isMyDisconnectedState = true;
        _awaySince = Clock.Wall.GetTimestamp();
        if (++disconnectedCounter >= LOSE_DISCONNECTED_COUNT)
            GiveUpLine();
    }

    void IRoomCallbacks.OnJoinedRoom()
    {
        ComeTogether();
        OnReturned();
    }

    void IRoomCallbacks.OnJoinRoomFailed(short returnCode, string message)
    {
        if (isConnectionCheckEnabled)
            GiveUpLine();
    }

    void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => ComeTogether();

    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player) => _awaySince ??= Clock.Wall.GetTimestamp();

    /// <summary>Once a frame.</summary>
    protected void WatchConnection()
    {
        if (!HaveMet)
            return;
        if (isConnectionCheckEnabled && _awaySince is { } since)
            WaitForReturn(RECONNECT_WAIT_TIME - Clock.Wall.GetElapsedTime(since).TotalSeconds);
        else if (isConnectionCheckEnabled && Clock.Wall.GetElapsedTime(Line.HeardAt).TotalSeconds >= LOST_CONNECTION_THRESHOULD_SEC)
            Pause(DefineTexts.MATCH_WAITING_FOR_LINE);
        else if (isPausedByConnection && (_healthyTime += Clock.RealFrameTime) >= UNPAUSE_WAIT_TIME)
        {
            GoOn();
            OrvelBattleTouchManagerObj.TapStatusReset(); // whoever has touched the screen meanwhile did not mean the block
        }
    }

    /// <summary>Who leaves before the end is lost for the other one.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        RoomNetwork.IsPreparing = false;
        if (isConnectionCheckEnabled)
            RoomNetwork.Client.Disconnect();
        if (NetworkObject.Line == Line)
            NetworkObject.Line = null;
        GoOn();
    }

    private void WaitForReturn(double secondsLeft)
    {
        Pause(isMyDisconnectedState ? DefineTexts.MATCH_WAITING_FOR_SELF((int)secondsLeft) : DefineTexts.MATCH_WAITING_FOR_OPPONENT((int)secondsLeft));
        if (secondsLeft <= 0)
        {
            if (isMyDisconnectedState)
                GiveUpLine();
            else
                End(OnOpponentLost);
        }
        else if (isMyDisconnectedState && Clock.RealTime >= _attemptTime)
        {
            _attemptTime = Clock.RealTime + AttemptPause;
            RoomNetwork.Client.ReconnectAndRejoin();
        }
    }

    /// <summary>Whoever comes back to an empty room gives the other one all the time to follow.</summary>
    private void ComeTogether()
    {
        Line.Repeat();
        isMyDisconnectedState = false;
        _awaySince = RoomNetwork.Client.HasCompany ? null : Clock.Wall.GetTimestamp();
    }

    private void GiveUpLine() => End(OnReconnectFail);

    private void End(Action whatFollows)
    {
        isConnectionCheckEnabled = false;
        GoOn();
        whatFollows();
    }

    private void Pause(string reason)
    {
        (isPausedByConnection, ConnectionMessage, _healthyTime) = (true, reason, 0);
        _pause.Value = 0;
    }

    private void GoOn()
    {
        if (!isPausedByConnection)
            return;
        (isPausedByConnection, ConnectionMessage) = (false, "");
        _pause.Value = 1;
    }
}
