using System.Text;

namespace Orvel.Engine;

/// <summary>A letter of a laid out text.</summary>
internal struct Letter
{
    public Rune Rune;

    /// <summary>Where it stands in the text, tags included.</summary>
    public int Index;

    public Glyph Glyph;
    public float Size;

    /// <summary>None where no tag names a colour.</summary>
    public Color? Color;

    public int Line;

    /// <summary>Distance from the start of the line.</summary>
    public float X;

    public readonly float Width => Glyph.Width * Size;
}
