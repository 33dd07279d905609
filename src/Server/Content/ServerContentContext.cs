using System.Text.Json;
using System.Text.Json.Serialization;

namespace Orvel.Server.Content;

[JsonSourceGenerationOptions(
    GenerationMode = JsonSourceGenerationMode.Metadata,
    PropertyNamingPolicy = JsonKnownNamingPolicy.SnakeCaseLower,
    ReadCommentHandling = JsonCommentHandling.Skip,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectRequiredConstructorParameters = true,
    IncludeFields = true)]
[JsonSerializable(typeof(ServerContent))]
sealed partial class ServerContentContext : JsonSerializerContext;
