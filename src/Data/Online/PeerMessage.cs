using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Messages that another player has sent; nobody has checked them on their way.</summary>
public static class PeerMessage
{
    /// <summary>None for one that is broken.</summary>
    public static T? Read<T>(byte[]? json) where T : Message
    {
        try { return json == null ? null : MessageJson.ReadStrictly<T>(json); }
        catch (JsonException) { return null; }
    }
}
