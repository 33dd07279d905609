using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>A line of a .story file.</summary>
internal sealed record StoryLine(string File, int Number, string Text)
{
    /// <summary>A mistake in this line; the word that it lies in gives the column.</summary>
    public NotationException Fail(string advice, string word = "") => new(File, Number, Math.Max(0, Text.IndexOf(word, StringComparison.Ordinal)) + 1, advice);
}
