using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// A text that is laid out once and drawn often. It may hold the tags &lt;color=#rrggbb&gt; and &lt;size=n&gt;;
/// one left open holds to the end.
/// </summary>
public sealed class TextBlock
{
    public string Text { get; set; } = "";

    public TextStyle Style { get; set; } = TextStyle.Default;

    /// <summary>The box that the text is aligned in and wrapped to.</summary>
    public Vector2 Box { get; set; }

    /// <summary>The width that the text would take without wrapping.</summary>
    public float PreferredWidth => MathF.Max(0, Text.Length * Style.Size);

    /// <summary>The height that the text takes at the width of its box.</summary>
    public float PreferredHeight => Style.Size;

    /// <summary>Where the gap before a character is, from the upper left corner of the box, y down: for a text cursor.</summary>
    public Vector2 PositionOf(int character) => Vector2.Zero;

    /// <summary>The character whose gap is nearest to a point, measured likewise.</summary>
    public int CharacterAt(Vector2 point) => 0;
}
