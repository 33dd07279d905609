using System.Text.Json.Serialization;

namespace Orvel.Engine;

/// <summary>A command of a story with its cells.</summary>
public sealed record StoryRow(string Command, params string[] Arguments)
{
    /// <summary>What is said or written.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public string? Text { get; init; }

    /// <summary>Who says which line: "chara=10100400,id=4180".</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public string? Voice { get; init; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public StoryWait WaitType { get; init; }

    /// <summary>The row counts only while a parameter has a value: "gender=2".</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public string? If { get; init; }

    /// <summary>A cell by its number from 1 on; empty where the row ends before.</summary>
    public string Arg(int number) => number <= Arguments.Length ? Arguments[number - 1] : "";
}
