using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Orvel.Messages;

/// <summary>Writes and reads messages.</summary>
public static class MessageJson
{
    private static readonly JsonSerializerOptions Wire = Settings(indented: false, strict: false);
    private static readonly JsonSerializerOptions Pretty = Settings(indented: true, strict: false);
    private static readonly JsonSerializerOptions Strict = Settings(indented: false, strict: true);

    /// <summary>Compact UTF-8 with every key, absent values as null.</summary>
    public static byte[] Write<T>(T message) => JsonSerializer.SerializeToUtf8Bytes(message, Type<T>(Wire));

    /// <summary>
    /// Reads what the other side sent: unknown keys are ignored, missing ones are zero or null.
    /// Null for a plain number or boolean, or anything that does not fit its key, is a <see cref="JsonException"/>.
    /// </summary>
    public static T? Read<T>(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, Type<T>(Wire));

    /// <inheritdoc cref="Read{T}(ReadOnlySpan{byte})"/>
    public static T? Read<T>(string json) => JsonSerializer.Deserialize(json, Type<T>(Wire));

    /// <summary>Reads a message from a sender that is not trusted: a key that is missing, or null without being allowed to, is an error too.</summary>
    public static T? ReadStrictly<T>(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, Type<T>(Strict));

    internal static string Indented(Message message) =>
        JsonSerializer.Serialize(message, Pretty.GetTypeInfo(message.GetType()));

    private static JsonTypeInfo<T> Type<T>(JsonSerializerOptions settings) =>
        (JsonTypeInfo<T>)settings.GetTypeInfo(typeof(T));

    private static JsonSerializerOptions Settings(bool indented, bool strict) => new(MessageContext.Default.Options)
    {
        TypeInfoResolver = MessageContext.Default.WithAddedModifier(OrderLikeConstructor),
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        WriteIndented = indented,
        RespectNullableAnnotations = strict,
        RespectRequiredConstructorParameters = strict,
    };

    private static void OrderLikeConstructor(JsonTypeInfo type)
    {
        foreach (var key in type.Properties)
            key.Order = key.AssociatedParameter?.Position ?? 0;
    }
}
