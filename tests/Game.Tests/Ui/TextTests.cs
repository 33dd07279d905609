/*
 * Checks line breaking in a label just wide enough for three characters, where clamping by width
 * and by a count of three must agree.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

public class TextTests : GameTest
{
    private readonly ExtendsText _text;

    public TextTests()
    {
        var made = new SceneObject("text", withRectangle: true);
        _text = made.Add<ExtendsText>();
        made.Rectangle!.Size = new(_text.WidthOf("あいう") + 1, 100);
    }

    /// <summary>
    /// A comma stays on the full line as its fourth character, and a break that falls right after a
    /// full line adds no empty one.
    /// </summary>
    [Theory]
    [InlineData("あいうえお", "あいう\nえお")]
    [InlineData("あいう、えお。", "あいう、\nえお。")]
    [InlineData("あい\r\nうえおか", "あい\nうえお\nか")]
    [InlineData("あいう\nえ", "あいう\nえ")]
    [InlineData("", "")]
    public void Lines_break_where_the_label_ends_but_never_before_a_comma(string text, string shown)
    {
        _text.SetTextClampWidth(text);
        Assert.Equal(shown, _text.Text);
        _text.SetTextClampCount(text, 3);
        Assert.Equal(shown, _text.Text);
    }
}
