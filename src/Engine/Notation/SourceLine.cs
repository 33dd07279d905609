namespace Orvel.Engine;

/// <summary>A line of a file, with the lines that are indented below it.</summary>
public sealed class SourceLine(string file, int number, Token[] tokens)
{
    public string File { get; } = file;

    public int Number { get; } = number;

    public Token[] Tokens { get; } = tokens;

    public List<SourceLine> Below { get; } = [];

    public int Indent => Tokens[0].Column - 1;

    public Token First => Tokens[0];

    public NotationException Fail(Token at, string advice) => Fail(at.Column, advice);

    public NotationException Fail(int column, string advice) => new(File, Number, column, advice);

    public override string ToString() => $"{File}({Number})";
}
