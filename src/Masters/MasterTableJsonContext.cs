using System.Text.Json.Serialization;

namespace Orvel.Masters;

/// <summary>Generated readers and writers of every record, so that the first load needs no reflection.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(SD_root))]
internal sealed partial class MasterTableJsonContext : JsonSerializerContext;
