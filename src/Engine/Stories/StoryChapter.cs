using System.Text.Json;

namespace Orvel.Engine;

/// <summary>A scene of a story as the build has packed it: rows of commands, and the settings that they name.</summary>
/// <param name="Name">The packed file's.</param>
/// <param name="Parameters">Named values that commands read and change.</param>
/// <param name="Pictures">What commands call a picture by, and its name in the art.</param>
public sealed record StoryChapter(string Name, StoryParameter[] Parameters, Dictionary<string, string> Pictures, StoryRow[] Rows)
{
    public const string Extension = ".chapter";

    public static StoryChapter Read(string name, string text) =>
        JsonSerializer.Deserialize<StoryChapter>(text) ?? throw new InvalidDataException($"The story '{name}' is empty.");

    public string Write() => JsonSerializer.Serialize(this);
}
