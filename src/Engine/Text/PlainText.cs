namespace Orvel.Engine;

public static class PlainText
{
    /// <summary>Keeps a tag from being one; it is never shown.</summary>
    internal const char Joiner = '\u2060';

    /// <summary>What a player has written, for a label of others: in one line, with tags shown letter by letter.</summary>
    public static string AsPlain(this string? text) =>
        string.Concat((text ?? "").Where(static letter => !char.IsControl(letter))).Replace("<", $"<{Joiner}", StringComparison.Ordinal);
}
