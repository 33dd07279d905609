namespace Orvel.Engine;

public enum TokenKind
{
    Word,

    /// <summary>Between quotation marks.</summary>
    Text,

    /// <summary>A per cent sign divides by 100.</summary>
    Number,

    /// <summary>"#rrggbb" or "#rrggbbaa".</summary>
    Color,

    /// <summary>A word or number with a colon behind it.</summary>
    Label,
    Arrow,
    Dash,
    Open,
    Close,
}

/// <summary>One word of a line.</summary>
public sealed class Token(TokenKind kind, string text, int column, float number = 0)
{
    public TokenKind Kind { get; } = kind;

    public string Text { get; } = text;

    public int Column { get; } = column;

    public float Number { get; } = number;

    public override string ToString() => Kind == TokenKind.Text ? $"\"{Text}\"" : $"'{Text}'";
}
