namespace Orvel.Engine;

/// <summary>A line of the settings of a story.</summary>
/// <param name="Type">"Int", "Float", "Bool" or "String".</param>
public sealed record StoryParameter(string Label, string Type, string Value);
