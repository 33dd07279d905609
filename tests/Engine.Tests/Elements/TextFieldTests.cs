/*
 * Feeds keys, typed text and unfinished words of an input method to a TextField through KeySource,
 * and checks its Text, its Label and the events it tells. After keys the tests run a frame before
 * they check. Text holds the finished characters, while Label also shows the word still being
 * composed. Edit marks the whole text, so the next input replaces it unless the cursor is moved
 * first.
 */
namespace Orvel.Engine.Tests;

public sealed class TextFieldTests : InterfaceTest
{
    private readonly TextField _field;

    public TextFieldTests()
    {
        var place = Make("Field", 400, 80);
        // Off until the label is set, so the field starts complete.
        place.IsOn = false;
        place.Add<Image>();
        _field = place.Add<TextField>();
        _field.Label = Make("Text", 360, 60, parent: place).Add<Label>();
        place.IsOn = true;
        _field.Changed.Add(text => Say($"'{text}'"));
        _field.EditEnded.Add(text => Say($"end '{text}'"));
    }

    [Theory]
    [InlineData(TextKind.Any, 0, "トルニ\t3世\n", "トルニ3世")]
    [InlineData(TextKind.Any, 4, "ABCDEF", "ABCD")]
    [InlineData(TextKind.Digits, 0, "12-34x", "1234")]
    [InlineData(TextKind.Code, 5, "a-1 Ｂ2 c3", "a1B2c")]
    public void Typed_and_pasted_characters_are_checked_one_by_one(TextKind kind, int limit, string typed, string taken)
    {
        (_field.Kind, _field.Limit) = (kind, limit);
        // A limit of 0 cuts nothing. For the code, hyphen and spaces fall away, the wide Ｂ becomes
        // B, and the sixth character, 3, is beyond the limit of 5.
        _field.Edit();

        KeySource.Type(typed);
        Frames(1);

        Assert.Equal(taken, _field.Text);
        Assert.Equal($"'{taken}'", Said());
    }

    /// <summary>Buttons wait there until they can have been seen.</summary>
    [Fact]
    public void Whoever_is_asked_for_his_name_can_write_at_once()
    {
        Input.LetSeeOnce();
        Tap(_field);
        KeySource.Type("アキ");
        Frames(1);
        Assert.Equal("アキ", _field.Text);
    }

    [Theory]
    [InlineData("一緒に遊ぼう！\n ルームID : AB2CD", "AB2CD")]
    [InlineData("Orvelで遊ぼう！ ルームID：ＡＢ２ＣＤ\n", "AB2CD")]
    [InlineData("ab2cd", "ab2cd")]
    [InlineData("AB-2CD", "AB2CD")]
    public void Of_a_pasted_sentence_a_field_for_a_code_takes_the_code(string sentence, string code)
    {
        (_field.Kind, _field.Limit, _field.Text) = (TextKind.Code, 5, "XY");
        // Letters and digits taken from the front of the first sentence would give IDAB2, so the
        // field must find the code itself. XY is replaced, not added to.
        Device.GetClipboard = () => sentence;
        _field.PasteOver();
        Assert.Equal(code, _field.Text);
    }

    [Fact]
    public void An_unfinished_word_shows_at_the_cursor_and_keeps_the_keys_for_itself()
    {
        _field.Text = "アキ";
        _field.Edit();
        // End and Left put the cursor between the two characters. Back then belongs to the
        // unfinished word and does not end the editing.
        KeySource.Press(Key.End);
        KeySource.Press(Key.Left);
        KeySource.Compose("さく");
        KeySource.Press(Key.Back);
        Frames(1);
        Assert.Equal(("アさくキ", "アキ", true), (_field.Label.Text, _field.Text, _field.IsEdited));

        KeySource.Type("桜");
        Frames(1);
        Assert.Equal(("ア桜キ", "ア桜キ"), (_field.Label.Text, _field.Text));
    }

    [Fact]
    public void A_word_that_is_given_up_brings_back_what_it_stood_over()
    {
        _field.Text = "アキ";
        _field.Edit();
        KeySource.Compose("さく");
        Frames(1);
        Assert.Equal("さく", _field.Label.Text);

        KeySource.Compose("");
        Frames(1);
        Assert.Equal(("アキ", "アキ"), (_field.Label.Text, _field.Text));
    }

    [Fact]
    public void A_word_that_is_left_unfinished_gives_the_keys_back()
    {
        _field.Text = "アキ";
        _field.Edit();
        KeySource.Compose("さく");
        Frames(1);
        _field.Release();
        KeySource.Compose("さくら"); // The input method hears of it late.
        // The field has let go of the keys, so this Back is for the game.
        KeySource.Press(Key.Back);
        Frames(1);
        Assert.Equal(("アキ", true), (_field.Label.Text, Input.BackWentDown));

        _field.Edit();
        // Edit has marked the whole text again, so one key empties it.
        KeySource.Press(Key.Backspace);
        Frames(1);
        Assert.Equal("", _field.Text);
    }

    [Fact]
    public void The_back_key_leaves_the_field_and_only_then_reaches_the_game()
    {
        _field.Edit();
        KeySource.Press(Key.Back);
        Frames(1);
        Assert.Equal((false, false), (_field.IsEdited, Input.BackWentDown));
        Assert.Equal("end ''", Said());

        KeySource.Press(Key.Back);
        Frames(1);
        Assert.True(Input.BackWentDown);
        // BackWentDown holds for one frame.
        Frames(1);
        Assert.False(Input.BackWentDown);
    }

    [Fact]
    public void Keys_edit_whole_characters_and_selections()
    {
        _field.Text = "ab👩‍🚀cd";
        _field.Edit();
        // Two steps left pass d and c. The emoji is five UTF-16 units but one character to the
        // reader, so one Backspace removes it whole.
        foreach (var key in new[] { Key.End, Key.Left, Key.Left, Key.Backspace })
            KeySource.Press(key);
        Frames(1);
        Assert.Equal("abcd", _field.Text);

        // The cursor stands behind ab, so this marks ab and X replaces it.
        KeySource.Press(Key.Home, extendsSelection: true);
        KeySource.Type("X");
        Frames(1);
        Assert.Equal("Xcd", _field.Text);
    }

    [Fact]
    public void Switched_off_while_edited_the_field_gives_the_keyboard_back()
    {
        _field.Edit();
        _field.IsInteractable = false;
        Assert.Null(TextField.Edited);
        Assert.Equal("end ''", Said());
    }
}
