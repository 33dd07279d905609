using System.Text.RegularExpressions;

namespace Orvel.Game;

/// <summary>How long a text stays that goes by itself.</summary>
public static partial class ReadingTime
{
    private const float ToNotice = 0.9f, Letter = 0.12f;

    /// <summary>In seconds, for somebody who reads every letter.</summary>
    public static float Of(string text) => ToNotice + Letter * NoLetters().Replace(text, "").Length;

    [GeneratedRegex(@"<[^>]*>|\s")]
    private static partial Regex NoLetters();
}
