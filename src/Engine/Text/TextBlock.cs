using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// A text that is laid out once and drawn often. It may hold the tags &lt;color=#rrggbb&gt; and &lt;size=n&gt;;
/// one left open holds to the end.
/// </summary>
public sealed class TextBlock
{
    /// <summary>Distance of two baselines, and that of a baseline from the middle of its line, as shares of the size.</summary>
    private const float LineHeight = 1.4f, BaselineBelowMiddle = 0.37f;

    /// <summary>Steps in which a text shrinks until it fits.</summary>
    private const float ShrinkStep = 0.94f;

    private readonly List<Letter> _letters = [];
    private readonly List<TextPiece> _pieces = [];
    private readonly List<(float Width, float Top, float Height)> _lines = [];
    private string _text = "";
    private TextStyle _style = TextStyle.Default;
    private Vector2 _box;
    private bool _isLaidOut;
    private float _preferredWidth = -1;

    public string Text
    {
        get => _text;
        set
        {
            if (_text == value)
                return;
            _text = value;
            Forget();
        }
    }

    public TextStyle Style
    {
        get => _style;
        set
        {
            if (_style == value)
                return;
            _style = value;
            Forget();
        }
    }

    /// <summary>The box that the text is aligned in and wrapped to; without a width nothing wraps.</summary>
    public Vector2 Box
    {
        get => _box;
        set
        {
            if (_box == value)
                return;
            _box = value;
            _isLaidOut = false;
        }
    }

    /// <summary>Only so many letters are drawn, each where it belongs in the whole text.</summary>
    public int LettersShown
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (_isLaidOut)
                MakePieces();
        }
    } = int.MaxValue;

    /// <summary>The width that the text would take without wrapping.</summary>
    public float PreferredWidth
    {
        get
        {
            if (_preferredWidth >= 0)
                return _preferredWidth;
            _isLaidOut = false;
            Read(1);
            MeasureLines(LineBreaker.Break(_letters, float.PositiveInfinity));
            return _preferredWidth = WidestLine;
        }
    }

    /// <summary>The height that the text takes at the width of its box.</summary>
    public float PreferredHeight
    {
        get
        {
            LayOut();
            return _lines.Count == 0 ? 0 : _lines[^1].Top + _lines[^1].Height;
        }
    }

    /// <summary>The size of the letters as a share of the style's, where the text had to shrink.</summary>
    internal float Shrinkage { get; private set; } = 1;

    /// <summary>Where the letters stand, from the upper left corner of the box, y down.</summary>
    internal Area Extent
    {
        get
        {
            LayOut();
            if (_lines.Count == 0)
                return default;
            var width = WidestLine;
            return new Area(new Vector2((_box.X - width) * HorizontalShare, TopOf(0)), new Vector2(width, _lines[^1].Top + _lines[^1].Height));
        }
    }

    /// <summary>The letters as Skia draws them, from the upper left corner of the box.</summary>
    internal ReadOnlySpan<TextPiece> Pieces
    {
        get
        {
            LayOut();
            return CollectionsMarshal.AsSpan(_pieces);
        }
    }

    /// <summary>Where the gap before a character is, from the upper left corner of the box, y down: for a text cursor.</summary>
    public Vector2 PositionOf(int character)
    {
        LayOut();
        foreach (ref var letter in CollectionsMarshal.AsSpan(_letters))
            if (letter.Index >= character)
                return new Vector2(StartOf(letter.Line) + letter.X, TopOf(letter.Line));
        if (_letters.Count == 0)
            return new Vector2(_box.X * HorizontalShare, _box.Y * VerticalShare);
        var last = _letters[^1];
        return new Vector2(StartOf(last.Line) + last.X + last.Width, TopOf(last.Line));
    }

    /// <summary>The character whose gap is nearest to a point, measured likewise.</summary>
    public int CharacterAt(Vector2 point)
    {
        LayOut();
        var line = 0;
        while (line < _lines.Count - 1 && point.Y > TopOf(line + 1))
            line++;
        foreach (ref var letter in CollectionsMarshal.AsSpan(_letters))
            if (letter.Line > line || (letter.Line == line && point.X < StartOf(line) + letter.X + letter.Width / 2))
                return letter.Index;
        return _text.Length;
    }

    private float WidestLine
    {
        get
        {
            var widest = 0f;
            foreach (var (width, _, _) in _lines)
                widest = MathF.Max(widest, width);
            return widest;
        }
    }

    private float HorizontalShare => (int)_style.Alignment % 3 * 0.5f;

    private float VerticalShare => (int)_style.Alignment / 3 * 0.5f;

    private void Forget()
    {
        _isLaidOut = false;
        _preferredWidth = -1;
    }

    private void LayOut()
    {
        if (_isLaidOut)
            return;
        _isLaidOut = true;
        Shrinkage = 1;
        while (!Fits(Shrinkage) && Shrinkage * ShrinkStep * _style.Size >= _style.SmallestSize)
            Shrinkage *= ShrinkStep;
        MakePieces();
    }

    /// <summary>Lays the text out at a size; a text that may not shrink always fits.</summary>
    private bool Fits(float shrinkage)
    {
        Read(shrinkage);
        MeasureLines(LineBreaker.Break(_letters, _style.Wraps && _box.X > 0 ? _box.X : float.PositiveInfinity));
        return _style.SmallestSize <= 0 || _box == Vector2.Zero
            || (WidestLine <= _box.X + 0.01f && _lines[^1].Top + _lines[^1].Height * 0.9f <= MathF.Max(_box.Y, _lines[0].Height));
    }

    private void Read(float shrinkage)
    {
        _letters.Clear();
        new TaggedText(_text, _style.Size).Read(_letters);
        if (shrinkage != 1)
            foreach (ref var letter in CollectionsMarshal.AsSpan(_letters))
                letter.Size *= shrinkage;
    }

    private void MeasureLines(int count)
    {
        _lines.Clear();
        CollectionsMarshal.SetCount(_lines, count);
        var lines = CollectionsMarshal.AsSpan(_lines);
        lines.Clear();
        foreach (ref var letter in CollectionsMarshal.AsSpan(_letters))
        {
            ref var line = ref lines[letter.Line];
            line.Height = MathF.Max(line.Height, letter.Size * LineHeight * _style.LineSpacing);
            if (letter.Rune.Value is not (' ' or '\n'))
                line.Width = letter.X + letter.Width;
        }
        var top = 0f;
        foreach (ref var line in lines)
        {
            if (line.Height == 0)
                line.Height = _style.Size * LineHeight * _style.LineSpacing;
            line.Top = top;
            top += line.Height;
        }
    }

    private float StartOf(int line) => (_box.X - _lines[line].Width) * HorizontalShare;

    private float TopOf(int line) => _lines[line].Top + (_box.Y - _lines[^1].Top - _lines[^1].Height) * VerticalShare;

    private void MakePieces()
    {
        foreach (var piece in _pieces)
            piece.Letters.Dispose();
        _pieces.Clear();
        var letters = CollectionsMarshal.AsSpan(_letters)[..Math.Min(_letters.Count, LettersShown)];
        using var builder = new SKTextBlobBuilder();
        for (var start = 0; start < letters.Length;)
        {
            var color = letters[start].Color;
            var end = start;
            while (end < letters.Length && letters[end].Color == color)
                end = AddRun(builder, letters, end);
            if (builder.Build() is { } blob)
                _pieces.Add(new TextPiece(blob, color));
            start = end;
        }
    }

    /// <summary>Adds the letters from here on that share line, colour, size and typeface, and answers where they end.</summary>
    private int AddRun(SKTextBlobBuilder builder, ReadOnlySpan<Letter> letters, int start)
    {
        ref readonly var first = ref letters[start];
        var end = start + 1;
        while (end < letters.Length && letters[end] is var next && next.Line == first.Line && next.Color == first.Color
               && next.Size == first.Size && next.Glyph.Typeface == first.Glyph.Typeface)
            end++;
        var line = _lines[first.Line];
        if (first.Glyph.Typeface == null || (_style.CutsBelow && first.Line > 0 && line.Top + line.Height > _box.Y))
            return end;

        using var font = new SKFont(first.Glyph.Typeface, first.Size) { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true };
        var baseline = TopOf(first.Line) + line.Height / 2 + first.Size * BaselineBelowMiddle;
        var run = builder.AllocateRawHorizontalRun(font, end - start, baseline);
        for (var i = start; i < end; i++)
        {
            run.Glyphs[i - start] = letters[i].Glyph.Id;
            run.Positions[i - start] = StartOf(first.Line) + letters[i].X;
        }
        return end;
    }
}
