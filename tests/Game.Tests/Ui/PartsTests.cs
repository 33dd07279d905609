/*
 * Tests small interface components, each built from a prefab text written in the test itself. Make
 * puts that text into a fresh archive, loads it and returns the object or one of its components;
 * the test then advances frames, clicks or touches and compares what is shown. Because the archive
 * is shared through Resources.Texts, the shipped one is kept in a field and put back by Dispose.
 * Times in the tests count 30 frames to the second.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Game.Tests.Ui;

/// <summary>Parts of the interface that prefabs can use.</summary>
public sealed class PartsTests : GameTest, IDisposable
{
    /// <summary>
    /// Taken when the test object is created, before a test can replace the archive.
    /// </summary>
    private readonly TextArchive _shipped = Resources.Texts;

    [Theory]
    [InlineData(40, "#FF0000")]
    [InlineData(75, "#FFFF00")]
    [InlineData(80, "#00FF00")]
    public void Points_fill_a_meter_and_colour_it_from_their_threshold_on(int points, string color)
    {
        var meter = Make<FairPlayPointMeter>("""
            prefab FairPlayPointMeter  size 100 20
                image bar -> fillImages  stretch  -> colorChangedImages
                colorSettings
                    - thresholdPoint 0  color #FF0000
                    - thresholdPoint 50  color #FFFF00
                    - thresholdPoint 80  color #00FF00
            """);
        meter.SetPoint(points);
        var bar = meter.Object.Child("bar")!.Get<Image>()!;
        // The highest threshold that has been reached decides: 75 is still yellow, while 80 itself
        // is already green. Only the first seven characters of the colour are compared, the hash
        // and six digits.
        Assert.Equal((points / 100f, color), (bar.FillAmount, bar.Color.ToString()[..7].ToUpperInvariant()));
    }

    [Fact]
    public void Dots_come_one_after_the_other_and_go_together()
    {
        var dots = Make<AutoButtonAnimation>("""
            prefab AutoButtonAnimation  size 100 20
                box dot1 -> points
                box dot2 -> points
                box dot3 -> points
            """);
        // All dots are on after 2.5 seconds and all are off after 3.5, so both looks fall well
        // within a phase and not on a change.
        Frames(75);
        Assert.All(dots.Object.Children, static x => Assert.True(x.IsOn));
        Frames(30);
        Assert.All(dots.Object.Children, static x => Assert.False(x.IsOn));
    }

    /// <param name="way">How far from its place the thing is after a second.</param>
    [Theory]
    [InlineData("LoopMoveObject  MovePower 40 0  Speed 1  LoopTime 2", 0)]
    [InlineData("LoopMoveObject  MovePower 40 0  Speed 1  LoopTime 1.01", 37)]
    [InlineData("SimpleQuake  m_quakeStepTime 1.57 0  m_quakeStepRange 50 40", 50)]
    [InlineData("SimpleQuake  m_quakeStepTime 1.57 0  m_quakeStepRange 50 40  m_mirrorX", -50)]
    public void Things_move_about_their_place(string mover, float way)
    {
        var thing = Make($"prefab  size 10 10\n    with {mover}");
        // The place has to be read before the first frame, as the mover changes it from then on.
        var place = thing.Position;
        Frames(30);
        // The tolerance of 3 is for the sideways way only. The quakes have a vertical range of 40
        // but a vertical step time of 0, so the height must stay exactly the same.
        Assert.InRange(thing.Position.X - place.X, way - 3, way + 3);
        Assert.Equal(place.Y, thing.Position.Y);
    }

    [Fact]
    public void What_pulses_is_seen_best_in_the_middle_of_each_beat()
    {
        var group = Make("prefab  size 10 10  with Group\n    with AlphaAnimeForUIGroup  srcUIGroup self  timeAll 2").Get<Group>()!;
        // One beat lasts two seconds, so 30 frames reach its middle and 59 stop just before its
        // end, where the group is nearly invisible.
        Frames(30);
        Assert.Equal(1, group.Alpha, 0.01f);
        Frames(29);
        Assert.InRange(group.Alpha, 0, 0.15f);
    }

    [Fact]
    public void A_film_shows_one_picture_after_the_other_and_begins_anew()
    {
        var film = Make<Image>("""
            prefab image  size 10 10
                with GifAnimImage  ImageObj self  TextureImages [icon_star icon_crown]  Fps 2
            """);
        // At two pictures a second each stays for 15 frames. The looks at frames 1, 16 and 31
        // therefore meet the first picture, the second and the first again.
        Frames(1);
        var first = film.Sprite;
        Frames(15);
        Assert.NotSame(first, film.Sprite);
        Frames(15);
        Assert.Same(first, film.Sprite);
    }

    [Fact]
    public void A_camera_sees_as_much_as_the_one_that_it_follows()
    {
        var cameras = Make("""
            world CameraOrthographicSizeCopyUpdate  m_SetCamera follower  m_SrcCamera leader
                object follower with Camera
                object leader with Camera  size 7.5
            """);
        // The size is copied in a frame update, so the follower has it only after one has passed.
        Frames(1);
        Assert.Equal(7.5f, cameras.Child("follower")!.Get<Camera>()!.Size);
    }

    [Fact]
    public void A_choice_goes_round_and_shows_its_neighbours()
    {
        var selector = Make<LoopCursorSelector>("""
            prefab LoopCursorSelector  size 600 80
                text before -> leftTitleText  size 200 80
                text chosen -> centerTitleText  size 200 80
                text after -> rightTitleText  size 200 80
                button back -> leftButton  size 80 80
                button forth -> rightButton  size 80 80
            """);
        var told = new List<int>();
        // The three texts come first among the children, from left to right, and the buttons
        // follow them.
        string Shown() => string.Concat(selector.Object.Children.Take(3).Select(static x => x.Get<Label>()!.Text));

        selector.Init([new("A"), new("B"), new("C")]);
        // Set after Init, so the list holds only the changes made below.
        selector.callbackOnIndexChanged = told.Add;
        Assert.Equal("CAB", Shown());
        selector.Object.Child("back")!.Get<Button>()!.Click();
        Assert.Equal("BCA", Shown());
        selector.Object.Child("forth")!.Get<Button>()!.Click();
        // Any index is wrapped into the range: -5 among three entries is 1, which puts B in the
        // middle with A and C beside it.
        selector.SetIndex(-5);
        Assert.Equal("ABC", Shown());
        Assert.Equal([2, 0, 1], told);
    }

    [Theory]
    [InlineData(DialogSize.Small, 100, 100)]
    [InlineData(DialogSize.Medium, 1078, 1250)]
    [InlineData(DialogSize.Large, 1078, 1580)]
    public void A_window_is_as_large_as_its_dialog_says(DialogSize size, float width, float height)
    {
        var dialog = new SceneObject("dialog", withRectangle: true).Add<SizedDialog>();
        // The size is given through Fit, because the base class asks an overridden property for
        // it.
        dialog.Fit(size);
        Assert.Equal(new Vector2(width, height), dialog.Object.Rectangle!.Size);
    }

    [Fact]
    public void An_icon_tells_how_many_and_who_was_tapped()
    {
        var icon = Make<Icon_BothQuanity>("""
            prefab Icon_BothQuanity  size 100 100
                button touch -> button  stretch
                text number -> value  stretch
            """);
        Icon_Both? tapped = null;
        // The type of the master record alone decides the category, here a character. The listener
        // receives the icon itself, not the record.
        icon.SetData(new _SD_CharaMaster(), x => tapped = x);
        icon.SetValue(12345);
        icon.Object.Child("touch")!.Get<Button>()!.Click();
        Assert.Equal((icon, DefineEtc.ITEM_CATEGORY.CHARACTER, "12,345"), (tapped, icon.Category, icon.GetValueText.Text));
    }

    /// <summary>It lies on a row that can be tapped, too.</summary>
    [Theory]
    [InlineData(true, "icon")]
    [InlineData(false, "row")]
    public void An_icon_takes_taps_only_where_it_means_something(bool isHeard, string expected)
    {
        // Both buttons are stretched over the canvas, so the touch in the middle of the screen
        // lies on both. The icon is on top and gets the tap if it has a callback; otherwise the
        // row below gets it, and never both.
        var canvas = Make("""
            prefab canvas  mode Screen
                button row  stretch
                    button icon  stretch  clicked OnClickItem  with ItemIcon  buttonInput self
            """);
        var heard = "";
        canvas.Child("row")!.Get<Button>()!.Clicked.Add(() => heard += "row");
        if (isHeard)
            canvas.Child("row/icon")!.Get<ItemIcon>()!.onClick_callback = _ => heard += "icon";
        Frames(1);
        TouchSource.Begin(0, Screen.Size / 2);
        Frames(1);
        TouchSource.End(0, Screen.Size / 2);
        Frames(2);
        Assert.Equal(expected, heard);
    }

    /// <summary>
    /// Other tests load shipped prefabs from the same static property.
    /// </summary>
    public void Dispose() => Resources.Texts = _shipped;

    private static T Make<T>(string text) where T : Component => Make(text).Get<T>()!;

    private static SceneObject Make(string text)
    {
        // A new archive for each call means that only the latest text can be loaded. It goes by
        // the name Part, whatever name the text gives its prefab.
        var texts = new TextArchive();
        texts.Add("Part.prefab", "Part.prefab", text);
        Resources.Texts = texts;
        return Prefab.Load("Part").Make();
    }

    /// <summary>
    /// Makes the size of a dialog selectable and uses the dialog's own object as the rectangle to
    /// be fitted.
    /// </summary>
    private sealed class SizedDialog : DialogBaseSizeExtends
    {
        private DialogSize _size;

        public override DialogSize GetDialogSize => _size;

        public void Fit(DialogSize size)
        {
            (_size, dialogRect) = (size, Object);
            FitDialogSize();
        }
    }
}
