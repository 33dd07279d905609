using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Rooms;

namespace Orvel.Benchmarks;

/// <summary>An opponent without a game, who does whatever the player does.</summary>
internal sealed class Twin
{
    private readonly RoomClient _client = new(Clock.Wall);
    private readonly SyncChannel _line = new();
    private int? _object;

    public Twin(IRoomServer server, string room)
    {
        _client.Connect(server);
        _client.Dispatch();
        _client.JoinOrCreateRoom(room, new RoomOptions());
        _client.ObjectRead += tick => _line.Read(tick.Values);
    }

    /// <summary>To be called in every frame of the game.</summary>
    public void Follow()
    {
        _client.Dispatch();
        while (_line.TryTake(out var record))
            if (record is not (ShareGameData_MatchPlayGameOverData or ShareGameData_History or ShareGameData_MatchLogResult))
                _line.Send(record!);
        if (_client.HasCompany)
            _client.Tick(_object ??= _client.MakeObject(nameof(NetworkObject))!.Id, _line.Write());
        _client.Write();
    }
}
