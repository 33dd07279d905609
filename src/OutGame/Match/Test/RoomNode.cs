using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.OutGame;

/// <summary>A room of the list, and who is in it.</summary>
public sealed class RoomNode : Component
{
    private readonly Label _words = null!;

    public string RoomId { get; private set; } = "";

    /// <param name="room">None while nobody is there.</param>
    public void SetStatus(RoomInfo? room) => _words.Text = $"{RoomId}  {room?.PlayerCount ?? 0}/{MatchEntry.CONST_MAX_PLAYERS}{(room is { IsOpen: false } ? "  対戦中" : "")}";

    protected override void OnCreated() => SetStatus(null);
}
