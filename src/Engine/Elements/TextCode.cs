using System.Text.RegularExpressions;

namespace Orvel.Engine;

/// <summary>A short code that people send one another.</summary>
internal static partial class TextCode
{
    /// <summary>The code in a sentence, in capitals if there is a choice; none where no word is as long as it.</summary>
    public static string? Find(string sentence, int length) => Words().Matches(string.Concat(sentence.Select(Narrow)))
        .Select(static x => x.Value).Where(x => x.Length == length).OrderBy(static x => x != x.ToUpperInvariant()).FirstOrDefault();

    /// <inheritdoc cref="TextField.Check"/>
    public static char Check(char added) => char.IsAsciiLetterOrDigit(Narrow(added)) ? Narrow(added) : '\0';

    /// <summary>Input methods write letters as wide as their own.</summary>
    private static char Narrow(char letter) => letter is >= '！' and <= '～' ? (char)(letter - '！' + '!') : letter;

    [GeneratedRegex("[0-9A-Za-z]+")]
    private static partial Regex Words();
}
