using System.Runtime.InteropServices;
using System.Text;

namespace Orvel.Engine;

/// <summary>
/// Puts letters on lines. Japanese breaks between any two letters but for a few that keep together; words of Latin letters stay whole.
/// No paragraph ends with a line of its last two letters alone.
/// </summary>
internal static class LineBreaker
{
    private const string NeverFirst = "、。，．,.・：；:;？！?!）)］]｝}」』】〉》〕”’ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々…‥％%";
    private const string NeverLast = "（(［[｛{「『【〈《〔“‘";
    private const int Lonely = 2;

    /// <summary>Sets line and place of each letter and answers the number of lines.</summary>
    public static int Break(List<Letter> all, float width)
    {
        var letters = CollectionsMarshal.AsSpan(all);
        var (line, start, x) = (0, 0, 0f);
        for (var i = 0; i < letters.Length; i++)
        {
            if (letters[i].Rune.Value == '\n')
            {
                (letters[i].Line, letters[i].X) = (line, x);
                (start, x) = (i + 1, 0);
                line++;
                continue;
            }
            if (x + letters[i].Width > width + 0.01f && i > start && letters[i].Rune.Value != ' ')
            {
                start = WithCompany(letters, start, BreakBefore(letters, start, i));
                line++;
                x = 0;
                for (var moved = start; moved < i; moved++)
                    Put(ref letters[moved], line, ref x);
            }
            Put(ref letters[i], line, ref x);
        }
        return line + 1;
    }

    private static void Put(ref Letter letter, int line, ref float x)
    {
        (letter.Line, letter.X) = (line, x);
        x += letter.Width;
    }

    /// <summary>The last place up to the letter that no longer fits where a new line may begin.</summary>
    private static int BreakBefore(ReadOnlySpan<Letter> letters, int start, int full)
    {
        for (var at = full; at > start; at--)
            if (MayBreak(letters[at - 1].Rune, letters[at].Rune))
                return at;
        return full;
    }

    /// <summary>Takes the phrase before along, where the rest of the paragraph would stand alone and half of the line stays.</summary>
    private static int WithCompany(ReadOnlySpan<Letter> letters, int start, int next)
    {
        for (var i = next; i < letters.Length && letters[i].Rune.Value != '\n'; i++)
            if (i == next + Lonely)
                return next;
        for (var at = next - 1; at > (start + next) / 2; at--)
            if (BeginsPhrase(letters[at - 1].Rune, letters[at].Rune))
                return at;
        return next;
    }

    private static bool BeginsPhrase(Rune before, Rune after) =>
        MayBreak(before, after) && (before.Value is ' ' or '、' || IsHiragana(before) && !IsHiragana(after));

    private static bool MayBreak(Rune before, Rune after) =>
        before.Value == ' '
        || (after.Value != ' ' && !IsOneOf(NeverFirst, after) && !IsOneOf(NeverLast, before) && !(IsPartOfWord(before) && IsPartOfWord(after)));

    private static bool IsPartOfWord(Rune letter) => letter.Value is > ' ' and < 0x250;

    private static bool IsHiragana(Rune letter) => letter.Value is >= 'ぁ' and <= 'ん';

    private static bool IsOneOf(string letters, Rune letter) => letter.IsBmp && letters.Contains((char)letter.Value);
}
