/*
 * Checks how the text notation of prefabs becomes objects, components, field values and event
 * calls, and how copies and mistakes are treated. Read, from PrefabTest, stores a text as
 * Test.prefab and loads it anew; a test then looks at the Original, which serves as the pattern,
 * or calls Make for a living copy. SampleDialog and SampleRow receive the values, and Heard lists
 * the methods that were called. The sprites are the two that PrefabTest registers, both 100 by 40,
 * and several expected places rest on that size.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class PrefabTests : PrefabTest
{
    /// <summary>
    /// Shared by several tests, so a change here shifts their numbers. An arrow puts the component
    /// into a field of SampleDialog, and using it twice with Lines fills that array in order.
    /// </summary>
    private const string Dialog = """
        prefab SampleDialog                                 // the component whose fields and methods are meant
            image shade  white  stretch  color #171045 68%
            box window  at 90 520  size 900 760
                text -> _title  at 80 40  size 740 80  font 40 #2B2350  "お知らせ"
                text line1 -> Lines  at 80 140  size 740 60  "one"
                text line2 -> Lines  at 80 200  size 740 60  "two"
                image wind  star_gold -> Icons.Wind  right 20  bottom 10
                button ok  white -> _okButton  center  bottom 40
                    clicked OnOk
                    clicked OnChoose 3
                toggle never  white  at 0 0
                    changed OnToggle
            box row with SampleRow number 7  id 10100100200  range 3 -4  steps [1 2.5 50%]
            costs
                coins 300
                prices
                    - item "orb"  count 5
                    - item "stone"
            course [0: 0  1: 2 linear]
            beside row
        """;

    [Fact]
    public void A_file_fills_private_fields_arrays_records_and_references()
    {
        var dialog = Read(Dialog).Make<SampleDialog>();

        Assert.Equal("Test(Clone)", dialog.Object.Name);
        Assert.Equal("お知らせ", dialog.Title);
        Assert.Equal(["one", "two"], dialog.Lines.Select(x => x.Text));
        Assert.Equal("star_gold", dialog.Icons.Wind.Sprite!.Name);
        // The second price names no count, so its 1 is the value the record has by itself.
        Assert.Equal((300, 5, "stone", 1), (dialog.Costs.Coins, dialog.Costs.Prices[0].Count, dialog.Costs.Prices[1].Item, dialog.Costs.Prices[1].Count));
        // The curve runs straight from 0 at 0 to 2 at 1, so halfway it gives 1.
        Assert.Equal(1, dialog.Course.At(0.5f), 4);
        Assert.Equal((7, 10100100200, new Vector2(3, -4)), (dialog.Beside!.Number, dialog.Beside.Id, dialog.Beside.Range));
        // A percentage is read as a fraction: 50% becomes 0.5, as 68% becomes the alpha 0.68
        // below.
        Assert.Equal([1, 2.5f, 0.5f], dialog.Beside.Steps);
        Assert.Equal(0.68f, dialog.Object.Child("shade")!.Get<Image>()!.Alpha, 4);
    }

    [Fact]
    public void Methods_are_called_in_the_order_of_the_file_with_their_constant_or_the_value()
    {
        var dialog = Read(Dialog).Make<SampleDialog>();
        // Added after the file's own two calls, so "code" must come behind them.
        dialog.OkButton!.Clicked.Add(() => dialog.Heard.Add("code"));
        dialog.OkButton.Click();
        // The file gives OnToggle no constant, so it receives the new value, while OnChoose gets
        // its 3.
        dialog.Below<Toggle>()!.IsChosen = true;
        Assert.Equal(["ok", "choose 3", "code", "toggle True"], dialog.Heard);
    }

    [Fact]
    public void The_error_of_a_method_that_goes_on_later_is_told_with_its_component()
    {
        ExpectsErrors = true;
        var owner = "";
        Errors.Raised += (name, _) => owner = name;
        var dialog = Read("""
            prefab SampleDialog
                button ok  white -> _okButton  center
                    clicked OnLeave
            """).Make<SampleDialog>();
        // Posted so that the click runs inside a frame. OnLeave fails only in a later one, when
        // the click has long returned, and the error must still find its component.
        MainThread.Post(dialog.OkButton!.Click);
        Frames(1);
        Assert.Empty(RaisedErrors);

        Frames(2);
        Assert.Equal("left", Assert.Single(RaisedErrors).Message);
        Assert.Equal(dialog.ToString(), owner);
    }

    /// <summary>
    /// Drawings count from the upper left corner with y down, objects from the middle of the parent
    /// with y up. The window's middle is thus 90 + 450 - 540 = 0 across and 960 - 520 - 380 = 60
    /// up, on a screen of 1080 by 1920.
    /// </summary>
    [Fact]
    public void Places_are_measured_as_in_drawings()
    {
        var window = Read(Dialog).Original.Child("window")!;
        Assert.Equal(Screen.Size, window.Parent!.Rectangle!.Size);
        Assert.Equal(new Vector2(900, 760), window.Rectangle!.Size);
        Assert.Equal(new Vector2(90 + 450 - 540, 960 - 520 - 380), window.Position);
        var icon = window.Child("wind")!;
        // The icon has no size in the file and takes 100 by 40 from its sprite, so half of that,
        // 50 and 20, is added to the distances from the right and lower sides.
        Assert.Equal(new Vector2(450 - 20 - 50, -380 + 10 + 20), icon.Position);
        var button = window.Child("ok")!;
        Assert.Equal(new Vector2(0, -380 + 40 + 20), button.Position);
        Assert.Equal(Screen.Size, window.Parent.Child("shade")!.Rectangle!.Size);
    }

    [Fact]
    public void In_the_world_a_pixel_of_the_drawings_is_a_192th()
    {
        var made = Read("""
            world
                object arm  at 192 96  turn 30
                    with BoxCollider  size 96 192  middle 0 -48
                canvas bar  at 96 0  size 192 40
                    image fill  white  at 0 10  size 96 20
            """).Make();
        var arm = made.Child("arm")!;
        // 192 and 96 pixels become 1 and -0.5, as y turns round; so does the angle, and 30 in the
        // file is -30 here.
        Assert.Equal((new Vector2(1, -0.5f), -30), (arm.Position, arm.Angle));
        Assert.Equal((new Vector2(0.5f, 1), new Vector2(0, 0.25f)), (arm.Get<BoxCollider>()!.Size, arm.Get<BoxCollider>()!.Middle));
        var fill = made.Child("bar/fill")!;
        // The upper left corner of the bar is at 96, and the middle of the fill lies 48 to the
        // right and 10 + 10 down: 144 / 192 = 0.75 and -20 / 192.
        Assert.Equal(new Vector2(0.75f, -20 / 192f), fill.WorldPosition, new Nearly());
        Assert.Equal(0.5f, fill.Rectangle!.Size.X * fill.WorldScale.X, 4);
    }

    [Fact]
    public void An_included_prefab_is_filled_anew_where_it_is_used()
    {
        Write("Common/Button.prefab", """
            prefab Button  size 300 112
                image face  white  stretch
                text label  stretch  "?"
            """);
        // The first use renames the prefab, binds it to a field, fills its label and face anew and
        // hangs a further child into it. It gives no size, so 300 by 112 remains.
        var dialog = Read("""
            prefab SampleDialog
                use Common/Button ok -> _okButton  at 480 600
                    clicked OnOk
                    label -> _title  "OK"
                    face star_gold
                        image spark  star_gold  at 0 0
                use Common/Button  bottom 0
            """).Make<SampleDialog>();
        dialog.OkButton!.Click();
        Assert.Equal(("OK", "ok"), (dialog.Title, dialog.Heard.Single()));
        Assert.Equal(new Vector2(300, 112), dialog.OkButton.Object.Rectangle!.Size);
        Assert.NotNull(dialog.Object.Child("ok/face/spark"));
        // The second use has no name of its own and is found as "Button". It still shows "?" and
        // "white", so the changes of the first have not reached the included prefab.
        var other = dialog.Object.Child("Button")!;
        Assert.Equal(("?", "white"), (other.Below<Label>()!.Text, other.Below<Image>()!.Sprite!.Name));
    }

    [Fact]
    public void Fields_take_other_prefabs_and_their_components()
    {
        Write("Row.prefab", "prefab SampleRow  size 100 50  number 9");
        var dialog = Read("""
            prefab SampleDialog
                next Row
                rowToCopy prefab Row
            """).Make<SampleDialog>();
        Assert.Equal(9, dialog.RowToCopy!.Number);
        // Both fields lead to the same original, once as a prefab and once as its component;
        // neither makes an object of its own in the dialog.
        Assert.Same(dialog.Next!.Original, dialog.RowToCopy.Object);
        Assert.Equal(9, dialog.RowToCopy.Copy(dialog.Object).Number);
        Assert.Equal("Row(Clone)", dialog.Object.Children[0].Name);
    }

    [Fact]
    public void The_original_never_comes_to_life()
    {
        var prefab = Read(Dialog);
        Assert.Equal(0, prefab.Original.Get<SampleDialog>()!.Visits);
        // Gives the original the chance to wake up, which must not happen: the searches find
        // nothing, even among inactive objects.
        Frames(2);
        Assert.Null(Scenes.Find<SampleDialog>());
        Assert.Empty(Scenes.FindAll<SampleDialog>(withInactive: true));
        Assert.Equal(1, prefab.Make<SampleDialog>().Visits);
        // Asked again because making a copy must not run callbacks on the original either.
        Assert.Equal(0, prefab.Original.Get<SampleDialog>()!.Visits);
    }

    [Fact]
    public void A_copy_takes_over_present_values_and_refers_to_itself()
    {
        var dialog = Read(Dialog).Make<SampleDialog>();
        dialog.Lines[0].Text = "changed";
        dialog.OkButton!.Clicked.Add(() => dialog.Heard.Add("listener"));
        dialog.Object.Child("row")!.IsOn = false;
        dialog.Costs.Prices[0].Count = 8;

        var copy = dialog.Copy();
        // Changing the copy must leave the 8 in dialog alone, so the records are copied in depth
        // and not shared.
        copy.Costs.Prices[0].Count = 9;
        copy.OkButton!.Click();

        Assert.Equal("changed", copy.Lines[0].Text);
        // Visits is 1 and not 2, so the copy has counted its own start and not gone on from the
        // count of dialog.
        Assert.Equal((8, 1), (dialog.Costs.Prices[0].Count, copy.Visits));
        // A line lies in the window, and the window in the root, so two steps up must lead to the
        // copy and not to the dialog it came from.
        Assert.Equal(copy.Object, copy.Lines[1].Object.Parent!.Parent);
        Assert.Equal(copy.Object, copy.Beside!.Object.Parent);
        Assert.False(copy.Beside.Object.IsOn);
        // The calls from the file are copied and reach the copy, while the listener added by code
        // is not taken over.
        Assert.Equal(["ok", "choose 3"], copy.Heard);
        Assert.Empty(dialog.Heard);
    }

    [Fact]
    public void A_copy_goes_on_inheriting_what_its_original_was_never_given()
    {
        var above = new SceneObject("above");
        above.Add<Canvas>().Order = 5;

        var image = Read("prefab\n    image x  white").Make(above).Below<Image>()!;

        // The 5 comes from the canvas above. Had copying assigned the order, the image would own a
        // value and no longer follow the canvas.
        Assert.Equal((5, false), (image.Order, image.HasOwnOrder));
    }

    /// <summary>A land in another light would else load the sky that it does without.</summary>
    [Fact]
    public void Sprites_that_a_prefab_replaces_are_not_loaded_with_it()
    {
        // Sky and stars both name "white", so its page drops out only when both are replaced, as
        // in the second case below; after replacing the stars alone the sky still needs it.
        Write("Land.prefab", "prefab\n    image sky  white\n    box stars with Particles  sprites [white]");
        Assert.Equal(["star_gold", "white"], PagesOf("use Land\n    stars  sprites [star_gold]").Order());
        Assert.Equal(["star_gold"], PagesOf("use Land\n    sky  sprite star_gold\n    stars  sprites [star_gold]"));

        // PrefabTest gives each sprite a page with the sprite's name, so paths can be compared
        // with sprite names.
        static IEnumerable<string> PagesOf(string text) => NamedPages.Of(Read(text).Original).Select(static x => x.Path);
    }

    [Theory]
    [InlineData("prefab SampleDialg", 8, "Did you mean 'SampleDialog'?")]
    [InlineData("prefab SampleDialog\n    image x  wite  at 0 0", 14, "There is no Sprite 'wite'. Did you mean 'white'?")]
    [InlineData("prefab SampleDialog\n    imge x  white", 5, "Did you mean 'image'?")]
    [InlineData("prefab SampleDialog\n    image x  white  colr #ffffff", 21, "meant to be 'Color'?")]
    [InlineData("prefab SampleDialog\n    text -> _titel  stretch", 13, "Did you mean '_title'?")]
    [InlineData("prefab SampleDialog\n    image a white -> _title", 22, "takes a Label, and 'a' has none")]
    [InlineData("prefab SampleDialog\n    button b white\n        clicked OnOkay", 17, "Did you mean 'OnOk'?")]
    [InlineData("prefab SampleDialog\n    button b white\n        clicked OnWait", 17, "'OnWait' is a routine, which would never begin")]
    [InlineData("prefab SampleDialog\n    box r with SampleRow  number 1.5", 34, "a whole number, not '1.5'")]
    [InlineData("prefab SampleDialog\n    use Common/Butten", 9, "There is no prefab 'Common/Butten'")]
    [InlineData("prefab SampleDialog\n    beside rows\n    box row with SampleRow", 12, "Did you mean 'row'?")]
    [InlineData("prefab SampleDialog\n    text t  \"hello\"", 5, "needs room")]
    [InlineData("prefab SampleDialog\n    costs\n        coin 3", 9, "Did you mean 'Coins'?")]
    [InlineData("prefab SampleDialog\n    text t  stretch  \"hello", 22, "no closing quotation mark")]
    [InlineData("prefab SampleDialog\n    box a\n   box b", 4, "indented by 3")]
    [InlineData("prefab SampleDialog\n    box a  at 10", 17, "Here should stand y")]
    [InlineData("prefab SampleDialog\n    box none  off", 9, "No object can be called 'none'")]
    public void A_mistake_is_told_with_its_place_and_what_would_have_been_right(string text, int column, string advice)
    {
        // Reading and taking the Original stand in one lambda, so the error may come from either.
        var error = Assert.Throws<NotationException>(() => Read(text).Original);
        Assert.Contains(advice, error.Message);
        // Columns count from 1 and include the indentation: in "    imge" the wrong word is at 5.
        // Where something is missing, as y after "at 10", the place just behind the text is named.
        Assert.Equal(("Test.prefab", column), (error.File, error.Column));
    }
}
