using MessagePack;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Writes and reads save records. A record that cannot be read is none; the log says why.</summary>
public static class MessagePackManager
{
    public static byte[]? Serialize<T>(T record) where T : class => Try(() => MessagePackSerializer.Serialize(record));

    public static T? Deserialize<T>(byte[] data) where T : class => Try(() => MessagePackSerializer.Deserialize<T?>(data));

    private static T? Try<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch (MessagePackSerializationException error)
        {
            Log.Error($"A save record is damaged: {error.InnerException?.Message ?? error.Message}");
            return default;
        }
    }
}
