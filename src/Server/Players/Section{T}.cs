using System.Text.Json.Serialization.Metadata;

namespace Orvel.Server.Players;

/// <summary>The name and the form of one document of an account.</summary>
sealed record Section<T>(string Name, JsonTypeInfo<T> Type) where T : class, new();
