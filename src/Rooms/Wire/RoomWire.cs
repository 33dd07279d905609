using MessagePack;

namespace Orvel.Rooms;

/// <summary>How messages become bytes.</summary>
public static class RoomWire
{
    public const string Path = "/rooms";

    /// <summary>The header with the random key by which the hall knows a client that comes back.</summary>
    public const string ClientHeader = "X-Orvel-Client";

    /// <summary>The headline of a session, as calls of the server have it.</summary>
    public const string SessionHeader = "X-Quvex-Session-Token";

    /// <summary>The one method that either side offers the other.</summary>
    public const string Tell = "Tell";

    /// <summary>One full chunk of a channel, and what travels with it.</summary>
    public const int LargestMessage = 256 * 1024;

    /// <summary>How often a line proves that it still stands, and how long the other end waits for such a proof.</summary>
    public static readonly TimeSpan KeepAlive = TimeSpan.FromSeconds(2), LongestSilence = TimeSpan.FromSeconds(10);

    public static MessagePackSerializerOptions Options { get; } = MessagePackSerializerOptions.Standard.WithSecurity(MessagePackSecurity.UntrustedData);
}
