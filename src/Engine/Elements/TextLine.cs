using System.Globalization;

namespace Orvel.Engine;

/// <summary>A text with a cursor and a selection. Steps and erasures take whole characters as a reader sees them.</summary>
internal sealed class TextLine
{
    public string Text { get; private set; } = "";

    /// <summary>The gap in which the next character is written.</summary>
    public int Cursor { get; private set; }

    /// <summary>The other end of the selection; at the cursor when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Cursor, Anchor);

    public int End => Math.Max(Cursor, Anchor);

    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        Text = text;
        Cursor = Anchor = text.Length;
    }

    public void Insert(char added)
    {
        Text = Text.Insert(Cursor, added.ToString());
        Cursor = Anchor = Cursor + 1;
    }

    public void MoveTo(int place, bool extends)
    {
        Cursor = Math.Clamp(place, 0, Text.Length);
        if (!extends)
            Anchor = Cursor;
    }

    public void Step(int direction, bool extends)
    {
        if (Start != End && !extends)
            MoveTo(direction < 0 ? Start : End, extends: false);
        else
            MoveTo(direction < 0 ? GapBefore(Cursor) : GapAfter(Cursor), extends);
    }

    public void SelectAll() => (Anchor, Cursor) = (0, Text.Length);

    public void EraseSelected() => Erase(Start, End);

    public void EraseBefore() => Erase(Start == End ? GapBefore(Cursor) : Start, End);

    public void EraseAfter() => Erase(Start, Start == End ? GapAfter(Cursor) : End);

    private void Erase(int start, int end)
    {
        Text = Text.Remove(start, end - start);
        Cursor = Anchor = start;
    }

    private int GapAfter(int place) => place + StringInfo.GetNextTextElementLength(Text.AsSpan(place));

    private int GapBefore(int place)
    {
        var gap = 0;
        for (var next = 0; next < place; next = GapAfter(next))
            gap = next;
        return gap;
    }
}
