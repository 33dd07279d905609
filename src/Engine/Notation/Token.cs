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
public readonly record struct Token(TokenKind Kind, string Text, int Column, float Number = 0)
{
    public override string ToString() => Kind == TokenKind.Text ? $"\"{Text}\"" : $"'{Text}'";
}
