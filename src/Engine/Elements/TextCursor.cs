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
        var (line, word) = (Field.Line, Field.Word.Length);
        if (line.Start != line.End)
            painter.Box(Between(line.Start, line.End), SelectionColor);
        if (word > 0)
            painter.Box(Between(line.Cursor, line.Cursor + word) with { Size = new Vector2(WidthOf(line.Cursor, line.Cursor + word), Thickness) }, Field.Label.Color);
        if (Clock.RealTime % BlinkSeconds < BlinkSeconds / 2)
            painter.Box(Between(line.Cursor + word, line.Cursor + word) with { Size = new Vector2(Thickness, Height) }, Field.Label.Color);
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
