using System.Collections;
using System.Reflection;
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

    /// <summary>A list of messages in the same form.</summary>
    public static byte[] WriteAll(IEnumerable<Message> messages)
    {
        using var text = new MemoryStream();
        using (var json = new Utf8JsonWriter(text, new JsonWriterOptions { Encoder = Wire.Encoder }))
        {
            json.WriteStartArray();
            foreach (var message in messages)
                JsonSerializer.Serialize(json, message, Wire.GetTypeInfo(message.GetType()));
            json.WriteEndArray();
        }
        return text.ToArray();
    }

    /// <summary>
    /// Reads what the other side sent: unknown keys are ignored, missing ones are zero or null.
    /// Null for a plain number or boolean, or anything that does not fit its key, is a <see cref="JsonException"/>.
    /// </summary>
    public static T? Read<T>(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, Type<T>(Wire));

    /// <inheritdoc cref="Read{T}(ReadOnlySpan{byte})"/>
    public static T? Read<T>(string json) => JsonSerializer.Deserialize(json, Type<T>(Wire));

    /// <summary>
    /// Reads a message from a sender that is not trusted: a key that is missing, or null without being allowed to, is an error
    /// too, and so is such an element of a list.
    /// </summary>
    public static T? ReadStrictly<T>(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, Type<T>(Strict));

    internal static string Indented(Message message) =>
        JsonSerializer.Serialize(message, Pretty.GetTypeInfo(message.GetType()));

    private static JsonTypeInfo<T> Type<T>(JsonSerializerOptions settings) =>
        (JsonTypeInfo<T>)settings.GetTypeInfo(typeof(T));

    private static JsonSerializerOptions Settings(bool indented, bool strict)
    {
        // Rows of master tables are messages too, but only the build writes them: it can get to know them as they come.
        var types = JsonTypeInfoResolver.Combine(MessageContext.Default, new DefaultJsonTypeInfoResolver())
            .WithAddedModifier(OrderLikeConstructor);
        return new(MessageContext.Default.Options)
        {
            TypeInfoResolver = strict ? types.WithAddedModifier(RefuseEmptyElements) : types,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            WriteIndented = indented,
            RespectNullableAnnotations = strict,
            RespectRequiredConstructorParameters = strict,
        };
    }

    private static void OrderLikeConstructor(JsonTypeInfo type)
    {
        foreach (var key in type.Properties)
            key.Order = key.AssociatedParameter?.Position ?? 0;
    }

    /// <summary>The serializer itself looks at the keys only.</summary>
    private static void RefuseEmptyElements(JsonTypeInfo type)
    {
        var full = type.Properties.Where(HasNoEmptyElements).ToArray();
        if (full.Length > 0)
            type.OnDeserialized = message =>
            {
                if (Array.Find(full, key => key.Get!(message) is IList list && list.Contains(null)) is { } key)
                    throw new JsonException($"An element of {key.Name} is null.");
            };
    }

    private static bool HasNoEmptyElements(JsonPropertyInfo key) =>
        key.AttributeProvider is PropertyInfo property
        && new NullabilityInfoContext().Create(property).GenericTypeArguments is [{ Type.IsValueType: false, ReadState: NullabilityState.NotNull }];
}
