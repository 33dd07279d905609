using System.Globalization;
using System.Text;

namespace Orvel.Engine;

/// <summary>Takes a text apart into its letters, each with the size and colour that the tags around it name.</summary>
internal ref struct TaggedText(ReadOnlySpan<char> text, float size)
{
    private readonly ReadOnlySpan<char> _text = text;
    private int _at;

    public void Read(List<Letter> letters) => Read(letters, size, null, "");

    /// <summary>Reads up to the end of the tag that was opened last; one that is never closed holds to the end of the text.</summary>
    private void Read(List<Letter> letters, float letterSize, Color? color, ReadOnlySpan<char> open)
    {
        while (_at < _text.Length)
        {
            if (_text[_at] == '<' && _text[_at..].IndexOf('>') is var length and > 0)
            {
                var tag = _text.Slice(_at + 1, length - 1);
                if (tag.StartsWith("/") && tag[1..].SequenceEqual(open) && open != "")
                {
                    _at += length + 1;
                    return;
                }
                if (tag.StartsWith("color=") && Color.TryParse(Unquoted(tag[6..]), out var named))
                {
                    _at += length + 1;
                    Read(letters, letterSize, named, "color");
                    continue;
                }
                if (tag.StartsWith("size=") && float.TryParse(Unquoted(tag[5..]), NumberStyles.Float, CultureInfo.InvariantCulture, out var wanted) && wanted > 0)
                {
                    _at += length + 1;
                    Read(letters, wanted, color, "size");
                    continue;
                }
            }
            Rune.DecodeFromUtf16(_text[_at..], out var rune, out var used);
            if (rune.Value is not ('\r' or PlainText.Joiner))
                letters.Add(new Letter { Rune = rune, Index = _at, Size = letterSize, Color = color, Glyph = rune.Value == '\n' ? default : Glyph.Of(rune) });
            _at += used;
        }
    }

    private static ReadOnlySpan<char> Unquoted(ReadOnlySpan<char> value) => value.Trim('"');
}
