using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Carries a player's side of the line through the room in which the two are.</summary>
public sealed class NetworkObject : Engine.Component, INetworkTicks
{
    /// <summary>The line of the match that is played in the room.</summary>
    public static SyncChannel? Line { get; set; }

    public object[] WriteTick() => Line?.Write() ?? [];

    public void ReadTick(object[] values, int sentAt) => Line?.Read(values);
}
