namespace Orvel.Engine;

/// <summary>The characters that a text field takes.</summary>
public enum TextKind
{
    Any,
    Digits,

    /// <summary>Letters and digits, as many as the limit says. Of a sentence that is pasted the field takes only the code in it.</summary>
    Code,

    /// <summary>Any printable character of ASCII, shown as dots.</summary>
    Password,
}
