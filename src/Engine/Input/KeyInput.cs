namespace Orvel.Engine;

/// <summary>A key that went down, or text that was typed, pasted or is still being composed.</summary>
internal readonly record struct KeyInput(Key Key, string? Text, bool ExtendsSelection = false, bool IsRepeated = false)
{
    public bool IsUnfinished { get; init; }
}
