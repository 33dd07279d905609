namespace Orvel.OutGame;

/// <summary>Something that the log of a story remembers.</summary>
/// <param name="Name">Who has said it; empty for what nobody says.</param>
/// <param name="IsChoice">The player has given this answer.</param>
public sealed record StoryLogEntry(string Name, string Text, bool IsChoice = false);
