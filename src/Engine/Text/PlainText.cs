using System.Globalization;

namespace Orvel.Engine;

/// <summary>What others have written, without what it could do to the place where it is shown.</summary>
public static class PlainText
{
    /// <summary>Keeps a tag from being one; it is never shown.</summary>
    internal const char Joiner = '\u2060';

    /// <summary>For a label: in one line, with tags shown letter by letter.</summary>
    public static string AsPlain(this string? text) =>
        string.Concat((text ?? "").Where(static letter => !char.IsControl(letter))).Replace("<", $"<{Joiner}", StringComparison.Ordinal);

    /// <summary>For a terminal, which obeys control characters: in one line.</summary>
    public static string AsLine(this string text) => string.Concat(text.Where(static letter => char.GetUnicodeCategory(letter) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator)));

    /// <summary>The same with all lines. Those after the first stand further in, so none can pass for a message of its own.</summary>
    public static string AsLines(this string text) => string.Join("\n    ", text.Split('\n').Select(AsLine));
}
