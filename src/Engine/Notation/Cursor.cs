namespace Orvel.Engine;

/// <summary>Walks through the words of a line and says what it misses.</summary>
public sealed class Cursor(SourceLine line, int at = 0)
{
    /// <summary>The lines below belong to the last word of this one; off where they are objects.</summary>
    public bool ReachesBelow { get; init; } = true;

    public bool IsBelow => IsAtEnd && ReachesBelow && Line.Below.Count > 0;

    public SourceLine Line { get; } = line;

    public int At { get; private set; } = at;

    public bool IsAtEnd => At >= Line.Tokens.Length;

    /// <summary>The next word; at the end an empty one behind the last.</summary>
    public Token Peek => IsAtEnd ? new Token(TokenKind.Close, "the end of the line", EndColumn) : Line.Tokens[At];

    public Token Next()
    {
        var token = Peek;
        At++;
        return token;
    }

    public bool Is(TokenKind kind) => !IsAtEnd && Line.Tokens[At].Kind == kind;

    public bool IsWord(string word) => Is(TokenKind.Word) && Line.Tokens[At].Text == word;

    /// <summary>Goes past the word if it is this one.</summary>
    public bool Take(string word)
    {
        if (!IsWord(word))
            return false;
        At++;
        return true;
    }

    public Token Expect(TokenKind kind, string wanted) => Is(kind) ? Next() : throw Fail($"Here should stand {wanted}, not {Peek}.");

    public float Number(string wanted = "a number") => Expect(TokenKind.Number, wanted).Number;

    /// <summary>The number that stands here, if one does.</summary>
    public float NumberOr(float other) => Is(TokenKind.Number) ? Next().Number : other;

    /// <summary>A word, also one that looks like a number.</summary>
    public string Word(string wanted) =>
        Is(TokenKind.Word) || Is(TokenKind.Number) || Is(TokenKind.Text) ? Next().Text : throw Fail($"Here should stand {wanted}, not {Peek}.");

    public void End()
    {
        if (!IsAtEnd)
            throw Fail($"Nothing more is expected here; what is {Peek}?");
    }

    public NotationException Fail(string advice) => Line.Fail(Peek, advice);

    private int EndColumn => Line.Tokens.Length == 0 ? 1 : Line.Tokens[^1].Column + Line.Tokens[^1].Text.Length;
}
