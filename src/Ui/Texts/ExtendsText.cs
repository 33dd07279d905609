/*
 * Puts line breaks into a text itself and turns the label's own wrapping off, either by measured
 * width or by a count of characters. The width way splits at the breaks already there and lets
 * AppendFitting cut each piece with the help of Fits; the count way goes through the text once in
 * BreakEvery. Breaks are worked out only during the call, so a label that changes its width needs
 * its text set again.
 */
using System.Text;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// A label that can break a text into lines by itself. A comma or full stop never begins a line: it stays on the one before.
/// </summary>
[StandsForBase]
public class ExtendsText : Label
{
    private const char SENTENCE_END = '\n';
    private const char ERROR_SENTENCE_END = '\r';
    private const string ERROR_SENTENCE_ENDS = "\r\n";

    private static readonly char[] s_clampTargets = ['、', '。'];

    /// <summary>Breaks lines where the label ends.</summary>
    public void SetTextClampWidth(string? textValue)
    {
        if (!this.IsAlive())
            return;
        Wraps = false;
        if (string.IsNullOrEmpty(textValue))
        {
            Text = "";
            return;
        }
        var result = new StringBuilder();
        var lines = textValue.Replace(ERROR_SENTENCE_ENDS, "\n", StringComparison.Ordinal).Split(SENTENCE_END);
        for (var i = 0; i < lines.Length; i++)
        {
            if (i > 0 || lines[i] == "")
                result.Append(SENTENCE_END);
            AppendFitting(result, lines[i]);
        }
        Text = result.ToString();
    }

    /// <summary>Breaks lines behind so many characters.</summary>
    public void SetTextClampCount(string? textValue, int clampCount)
    {
        if (!this.IsAlive())
            return;
        Wraps = false;
        if (string.IsNullOrEmpty(textValue))
        {
            Text = "";
            return;
        }
        // Checked after the empty case, so clearing the label works with any count.
        ArgumentOutOfRangeException.ThrowIfLessThan(clampCount, 1);
        Text = BreakEvery(clampCount, textValue);
    }

    private void AppendFitting(StringBuilder result, string line)
    {
        while (line != "" && !Fits(line))
        {
            var length = 1;
            // Tries ever longer pieces; the full length is left out because the loop above has
            // just found it too wide.
            while (length + 1 < line.Length && Fits(line[..(length + 1)]))
                length++;
            // Looks at the letter that would open the next line and takes a comma or full stop
            // along, even past the width. With room for three letters, "あいう。え" becomes "あいう。" and
            // "え".
            if (s_clampTargets.Contains(line[length]))
                length++;
            result.Append(line, 0, length);
            line = line[length..];
            if (line != "")
                result.Append(SENTENCE_END);
        }
        result.Append(line);
    }

    private bool Fits(string text) => WidthOf(text) <= Bounds.Size.X;

    /// <summary>
    /// With a count of 2, "あい。う" gives "あい。" and "う": the full stop at column 2 is let through, and
    /// the next letter at column 3 forces the break.
    /// </summary>
    private static string BreakEvery(int count, string text)
    {
        var result = new StringBuilder();
        var column = 0;
        foreach (var letter in text)
        {
            if (letter == ERROR_SENTENCE_END)
                continue;
            // The break itself is counted by the increment below, so -1 lets the next letter start
            // at column 0.
            if (letter == SENTENCE_END)
                column = -1;
            else if (column > count || (column == count && !s_clampTargets.Contains(letter)))
            {
                result.Append(SENTENCE_END);
                column = 0;
            }
            result.Append(letter);
            column++;
        }
        return result.ToString();
    }
}
