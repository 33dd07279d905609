using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>How two players who meet hand each other a record. It stays with its sender, so that it does not matter who looks first.</summary>
public static class MatchingNetworkManager
{
    public static void DataShare_Send<T>(T record) where T : Message =>
        RoomNetwork.Client.LocalPlayer.SetCustomProperties(new() { [typeof(T).Name] = MessageJson.Write(record) });

    /// <summary>None before it has come, and for one that is broken.</summary>
    public static T? DataShare_Receive<T>(RoomPlayer sender) where T : Message => PeerMessage.Read<T>(sender.CustomProperties.Get<byte[]>(typeof(T).Name));
}
