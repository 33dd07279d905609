/*
 * Checks the way of a text from its tags to its place in a box. TaggedText reads a string into
 * letters with colour and size, LineBreaker gives each of them its line, and TextBlock fits,
 * measures and aligns the whole. The cleaning of foreign text by AsLines, AsLine and AsPlain is
 * checked too. LinesOf and Named turn the results into short strings that the cases can spell out.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class TextTests
{
    private const float Em = 20;

    /// <summary>
    /// The width of 5.2 em holds five full-width letters, 100 of 104. The comma may not begin a
    /// line, so it takes お along, and the opening bracket may not end one. A line may also end
    /// early, as いつか does with three letters, and a word too long for a line is cut.
    /// </summary>
    [Theory]
    [InlineData("あいうえおかき", "あいうえお|かき")]
    [InlineData("あいうえお、かき", "あいうえ|お、かき")]
    [InlineData("あいうえ「おかき", "あいうえ|「おかき")]
    [InlineData("あい\nうえお", "あい|うえお")]
    [InlineData("あい\r\n\nう", "あい||う")]
    [InlineData("そら the Tower", "そら the|Tower")]
    [InlineData("いつか山へ行く", "いつか|山へ行く")]
    [InlineData("Incomprehensibilities", "Incompre|hensibiliti|es")]
    public void Lines_break_where_readers_expect_it(string text, string lines) => Assert.Equal(lines, LinesOf(text, width: Em * 5.2f));

    /// <summary>
    /// A closed tag gives back what was in force before it, and one left open holds to the end.
    /// Unknown tags and closing tags without an opening one are shown as ordinary letters.
    /// </summary>
    [Theory]
    [InlineData("<color=#ff0000>赤</color>い", "赤 ff0000 20, い - 20")]
    [InlineData("<color=ff000080>赤<size=30>大</size>い", "赤 ff000080 20, 大 ff000080 30, い ff000080 20")]
    [InlineData("<size=10>小", "小 - 10")]
    [InlineData("1<2 <b>太", "1 - 20, < - 20, 2 - 20,   - 20, < - 20, b - 20, > - 20, 太 - 20")]
    [InlineData("</color>い", "< - 20, / - 20, c - 20, o - 20, l - 20, o - 20, r - 20, > - 20, い - 20")]
    public void Tags_colour_and_size_letters(string text, string expected)
    {
        var letters = new List<Letter>();
        new TaggedText(text, Em).Read(letters);
        Assert.Equal(expected, string.Join(", ", letters.Select(static x => $"{x.Rune} {Named(x.Color)} {x.Size}")));
    }

    [Fact]
    public void What_others_send_neither_commands_a_terminal_nor_passes_for_a_line_of_its_own()
    {
        // The escape character and the mark that reverses the writing direction are dropped.
        // AsLines indents what follows a line break by four spaces, so the second line can't pass
        // for a message of its own, and AsLine joins the two.
        const string sent = "\e[2Jあ\u202Eい\r\nError: う";
        Assert.Equal("[2Jあい\n    Error: う", sent.AsLines());
        Assert.Equal("[2JあいError: う", sent.AsLine());
    }

    [Fact]
    public void What_players_write_is_shown_letter_by_letter()
    {
        var letters = new List<Letter>();
        // Only the second part goes through AsPlain. Its size tag must not enlarge anything, its
        // closing tag must not end the green around it, and its line break disappears.
        new TaggedText("<color=#00ff00>" + "<size=99>\nな</color>".AsPlain(), Em).Read(letters);
        Assert.Equal("<size=99>な</color>", string.Concat(letters.Select(static x => x.Rune)));
        Assert.All(letters, static letter => Assert.Equal(("00ff00", Em), (Named(letter.Color), letter.Size)));
    }

    [Fact]
    public void A_text_shrinks_until_it_fits_but_not_below_its_smallest_size()
    {
        // Ten letters in a width of 100 without wrapping need a size of about 10, which the
        // smallest size of 8 allows. With 16 as the smallest they would need 160, so the size
        // stops at 16 and the text runs over.
        var block = new TextBlock { Text = "あいうえおかきくけこ", Box = new Vector2(Em * 5, Em * 1.5f), Style = new TextStyle { Size = Em, SmallestSize = 8, Wraps = false } };
        Assert.InRange(block.PreferredHeight, 8, Em * 0.75f);
        block.Style = block.Style with { SmallestSize = 16 };
        Assert.InRange(block.PreferredHeight, 16 * 1.4f, 17 * 1.4f);
    }

    [Fact]
    public void The_preferred_width_knows_no_box_and_follows_the_text()
    {
        var block = new TextBlock { Text = "そら", Style = new TextStyle { Size = Em }, Box = new Vector2(1, 1) };
        Assert.Equal(Em * 2, block.PreferredWidth, 0.5f);
        // A new text must replace the width measured before: 40 for the large letter and 20 for
        // the other.
        block.Text = "<size=40>そ</size>ら";
        Assert.Equal(Em * 3, block.PreferredWidth, 0.5f);
    }

    [Theory]
    [InlineData(TextAlignment.UpperLeft, 0, 0)]
    [InlineData(TextAlignment.MiddleCenter, 80, 86)]
    [InlineData(TextAlignment.LowerRight, 160, 172)]
    public void A_cursor_finds_its_place(TextAlignment alignment, float x, float y)
    {
        var block = new TextBlock { Text = "そら", Style = new TextStyle { Size = Em, Alignment = alignment }, Box = new Vector2(200) };
        Assert.Equal(new Vector2(x, y), block.PositionOf(0), new Nearly());
        Assert.Equal(new Vector2(x + Em * 2, y), block.PositionOf(2), new Nearly());
        // A point belongs to the nearest gap between letters: 5 lies in the first half of a letter
        // of 20 and gives 0, 15 gives 1, and far to the right the end of the text, 2.
        Assert.Equal([0, 1, 2], [block.CharacterAt(new Vector2(x + 5, y)), block.CharacterAt(new Vector2(x + 15, y)), block.CharacterAt(new Vector2(x + 99, y))]);
    }

    /// <summary>
    /// Opaque colours lose their last two digits, so ff0000 stands for full alpha and ff000080
    /// keeps its own. A letter without a colour gives a dash.
    /// </summary>
    private static string Named(Color? color) => color is not { } named ? "-" : named.A == 1 ? named.ToString()[1..7] : named.ToString()[1..];

    private static string LinesOf(string text, float width)
    {
        var letters = new List<Letter>();
        new TaggedText(text, Em).Read(letters);
        var count = LineBreaker.Break(letters, width);
        // A line without letters still counts and gives an empty string between two bars. Trim
        // takes off the space at which a line was broken.
        return string.Join('|', Enumerable.Range(0, count).Select(line => string.Concat(letters.Where(x => x.Line == line).Select(static x => x.Rune)).Trim()));
    }
}
