using System.Globalization;
using System.Text;

namespace Orvel.Server.Rules;

/// <summary>What players write and others read.</summary>
static class Texts
{
    /// <summary>The text in one line, without blanks around it, with at most so many characters.</summary>
    public static string Cut(string? text, int length) =>
        string.Concat(string.Concat((text ?? "").EnumerateRunes().Where(IsShown)).Trim().EnumerateRunes().Take(length));

    /// <summary>Unseen characters turn or break the lines that a text stands in.</summary>
    private static bool IsShown(Rune letter) => Rune.GetUnicodeCategory(letter) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);
}
