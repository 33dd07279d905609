namespace Orvel.Engine;

/// <summary>The characters that a text field takes.</summary>
public enum TextKind
{
    Any,
    Digits,
    LettersAndDigits,

    /// <summary>Any printable character of ASCII, shown as dots.</summary>
    Password,
}
