/*
 * Turns text into a tree of SourceLine objects. Read cuts the text at line breaks, ReadLine splits
 * a line into tokens through Split, and Add hangs the result below its parent by indentation.
 * Columns count from 1, as they go into messages. The first mistake throws a NotationException and
 * ends the reading, so a caller gets the whole tree or none.
 */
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
        // The path from an outermost line down to the last one read, with indents growing towards
        // the top of the stack.
        var open = new Stack<SourceLine>();
        // Blank lines and remarks are counted too, so the number matches what an editor shows.
        for (int number = 1, start = 0; start < text.Length; number++)
        {
            var end = text.IndexOf('\n', start);
            if (end < 0)
                end = text.Length;
            // Lines without tokens are left out and don't touch the stack, so a blank line or a
            // remark at any depth breaks no nesting.
            if (ReadLine(file, number, text.AsSpan(start, end - start)) is { } line)
                Add(line, top, open);
            start = end + 1;
        }
        return top;
    }

    private static SourceLine? ReadLine(string file, int number, ReadOnlySpan<char> line)
    {
        var indent = 0;
        while (indent < line.Length && line[indent] == ' ')
            indent++;
        // Only a tab in the indentation is refused; between words it separates like a space.
        if (indent < line.Length && line[indent] == '\t')
            throw new NotationException(file, number, indent + 1, "Indent with spaces: a tab is as wide as each editor likes.");
        var tokens = new List<Token>();
        Split(file, number, line, indent, tokens);
        // SourceLine reads its indent and First from Tokens[0], so a line needs at least one
        // token.
        return tokens.Count == 0 ? null : new SourceLine(file, number, [.. tokens]);
    }

    /// <summary>Puts a line below the nearest one that is indented less.</summary>
    private static void Add(SourceLine line, List<SourceLine> top, Stack<SourceLine> open)
    {
        // This has to be asked before the loop pops the lines it compares with.
        var isDeeper = open.Count == 0 || line.Indent > open.Peek().Indent;
        while (open.Count > 0 && open.Peek().Indent >= line.Indent)
            open.Pop();
        var siblings = open.Count > 0 ? open.Peek().Below : top;
        // After indents 0 and 4, a line at 2 pops the 4 and lands among children that begin at 4,
        // so it is refused. A deeper line opens a new group and may choose its own indent.
        if (!isDeeper && siblings.Count > 0 && siblings[0].Indent != line.Indent)
            throw line.Fail(line.First, $"This line is indented by {line.Indent}; the lines that it seems to belong to by {siblings[0].Indent}.");
        siblings.Add(line);
        open.Push(line);
    }

    /// <summary>
    /// A remark is seen only where a token could begin: "a //b" ends after a, while "a//b" is one
    /// word.
    /// </summary>
    private static void Split(string file, int number, ReadOnlySpan<char> line, int at, List<Token> tokens)
    {
        while (at < line.Length)
        {
            var c = line[at];
            if (c is ' ' or ',' or '\t' or '\r')
                at++;
            else if (c == '/' && at + 1 < line.Length && line[at + 1] == '/')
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
        // One number serves twice: the column of the quotation mark counted from 1, and the index
        // of the character after it.
        var column = at + 1;
        var text = new StringBuilder();
        for (at = column; at < line.Length; at++)
        {
            if (line[at] == '"')
            {
                at++;
                return new Token(TokenKind.Text, text.ToString(), column);
            }
            // A backslash and n give a line break; any other character after a backslash stands
            // for itself, so \" doesn't close the text.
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
        while (at < line.Length && line[at] is not (' ' or ',' or '\t' or '\r' or '"' or '[' or ']' or '(' or ')'))
            at++;
        var word = line[start..at];
        if (word is "->")
            return new Token(TokenKind.Arrow, "->", start + 1);
        if (word is "-")
            return new Token(TokenKind.Dash, "-", start + 1);
        // What starts with # but is no colour goes on to the tests below.
        if (word[0] == '#' && Color.TryParse(word, out _))
            return new Token(TokenKind.Color, word.ToString(), start + 1);
        // A colon alone stays a word, which also keeps the label from being empty. "50%:" becomes
        // a label with the text "50%" and the number 0.5; "name:" carries 0.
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

    /// <summary>
    /// Needs at least one character. "-3" gives -3 and "12%" gives 0.12, while "5." and "1e5"
    /// remain words.
    /// </summary>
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
