using System.Globalization;
using System.Text;

namespace Orvel.Engine;

/// <summary>
/// Reads the notation that prefabs, clips and data share: one thing a line, what belongs to it indented below it.
/// Commas are as good as spaces, and "//" begins a remark.
/// </summary>
public static class SourceReader
{
    /// <summary>The lines that are not indented, each with those below it.</summary>
    public static List<SourceLine> Read(string file, string text)
    {
        var top = new List<SourceLine>();
        var open = new Stack<(int Indent, SourceLine Line)>();
        var tokens = new List<Token>();
        var number = 0;
        foreach (var span in text.AsSpan().EnumerateLines())
        {
            number++;
            var indent = span.IndexOfAnyExcept(' ');
            if (indent < 0)
                continue;
            if (span[indent] == '\t')
                throw new NotationException(file, number, indent + 1, "Indent with spaces: a tab is as wide as each editor likes.");
            Split(file, number, span, indent, tokens);
            if (tokens.Count == 0)
                continue;
            var line = new SourceLine(file, number, [.. tokens]);
            var isDeeper = open.Count == 0 || indent > open.Peek().Indent;
            while (open.Count > 0 && open.Peek().Indent >= indent)
                open.Pop();
            var siblings = open.Count > 0 ? open.Peek().Line.Below : top;
            if (!isDeeper && siblings.Count > 0 && IndentOf(siblings[0]) != indent)
                throw line.Fail(indent + 1, $"This line is indented by {indent}; the lines that it seems to belong to by {IndentOf(siblings[0])}.");
            siblings.Add(line);
            open.Push((indent, line));
        }
        return top;
    }

    private static int IndentOf(SourceLine line) => line.First.Column - 1;

    private static void Split(string file, int number, ReadOnlySpan<char> line, int at, List<Token> tokens)
    {
        tokens.Clear();
        while (at < line.Length)
        {
            var c = line[at];
            if (c is ' ' or ',' or '\t' or '\r')
                at++;
            else if (c == '/' && line[at..].StartsWith("//"))
                return;
            else if (c == '"')
                tokens.Add(ReadText(file, number, line, ref at));
            else if (c is '[' or '(')
                tokens.Add(new Token(TokenKind.Open, c == '[' ? "[" : "(", ++at));
            else if (c is ']' or ')')
                tokens.Add(new Token(TokenKind.Close, c == ']' ? "]" : ")", ++at));
            else
                tokens.Add(ReadWord(line, ref at));
        }
    }

    private static Token ReadText(string file, int number, ReadOnlySpan<char> line, ref int at)
    {
        var column = at + 1;
        var rest = line[column..];
        var end = rest.IndexOfAny('"', '\\');
        if (end >= 0 && rest[end] == '"')
        {
            at = column + end + 1;
            return new Token(TokenKind.Text, rest[..end].ToString(), column);
        }
        var text = new StringBuilder();
        for (at = column; at < line.Length; at++)
        {
            if (line[at] == '"')
            {
                at++;
                return new Token(TokenKind.Text, text.ToString(), column);
            }
            if (line[at] == '\\' && at + 1 < line.Length)
                text.Append(line[++at] == 'n' ? '\n' : line[at]);
            else
                text.Append(line[at]);
        }
        throw new NotationException(file, number, column, "The text that begins here has no closing quotation mark.");
    }

    private static Token ReadWord(ReadOnlySpan<char> line, ref int at)
    {
        var start = at;
        var length = line[at..].IndexOfAny(" ,\t\r\"[]()");
        at = length < 0 ? line.Length : at + length;
        var word = line[start..at];
        if (word is "->")
            return new Token(TokenKind.Arrow, "->", start + 1);
        if (word is "-")
            return new Token(TokenKind.Dash, "-", start + 1);
        if (word[0] == '#' && Color.TryParse(word, out _))
            return new Token(TokenKind.Color, word.ToString(), start + 1);
        if (word.Length > 1 && word[^1] == ':')
        {
            word = word[..^1];
            _ = TryNumber(word, out var label);
            return new Token(TokenKind.Label, word.ToString(), start + 1, label);
        }
        return TryNumber(word, out var number)
            ? new Token(TokenKind.Number, word.ToString(), start + 1, number)
            : new Token(TokenKind.Word, word.ToString(), start + 1);
    }

    private static bool TryNumber(ReadOnlySpan<char> word, out float number)
    {
        number = 0;
        if (!char.IsAsciiDigit(word[^1]) && word[^1] != '%')
            return false;
        var isShare = word[^1] == '%';
        const NumberStyles style = NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint;
        if (!float.TryParse(isShare ? word[..^1] : word, style, CultureInfo.InvariantCulture, out number))
            return false;
        if (isShare)
            number /= 100;
        return true;
    }
}
