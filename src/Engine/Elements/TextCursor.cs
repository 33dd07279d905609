/*
 * Paints the editing marks over a label while its field has the keyboard, keeping no state of its
 * own but the field. Draw picks spans as character indices of the shown text, and Between turns
 * them into boxes. TextField.OnCreated sets Field, which must happen before Draw runs.
 */
using System.Numerics;

namespace Orvel.Engine;

/// <summary>Draws the cursor, the selection and the line below an unfinished word over the text of a field.</summary>
internal sealed class TextCursor : Drawable
{
    private const float Thickness = 3, BlinkSeconds = 1;
    private static readonly Color SelectionColor = new(0.09f, 0.56f, 1, 0.3f);

    public TextField Field { get; set; } = null!;

    protected internal override void Draw(Painter painter)
    {
        if (!Field.IsEdited)
            return;
        var (line, color) = (Field.Line, Field.Label.Color);
        // The field shows the word in place of the selection, so Start 2 and three letters give 5;
        // Line.End does not count the word.
        var wordEnd = line.Start + Field.Word.Length;
        if (wordEnd > line.Start)
            painter.Box(Between(line.Start, wordEnd) is var word ? word with { Size = word.Size with { Y = Thickness } } : default, color);
        else if (line.Start != line.End)
            painter.Box(Between(line.Start, line.End), SelectionColor);
        var cursor = wordEnd > line.Start ? wordEnd : line.Cursor;
        // Lit for the first half of each second, in real time, so the time scale cannot stop the
        // blinking.
        if (Clock.RealTime % BlinkSeconds < BlinkSeconds / 2)
            painter.Box(new Area(Between(cursor, cursor).Min, new Vector2(Thickness, Height)), color);
    }

    private float Height => Field.Label.Size * 1.2f;

    private float WidthOf(int start, int end) => Field.Label.Block.PositionOf(end).X - Field.Label.Block.PositionOf(start).X;

    private Area Between(int start, int end)
    {
        var box = Field.Label.Bounds;
        var from = box.Min.X + Field.Label.Block.PositionOf(start).X;
        return new Area(new Vector2(from, box.Middle.Y - Height / 2), new Vector2(WidthOf(start, end), Height));
    }
}
