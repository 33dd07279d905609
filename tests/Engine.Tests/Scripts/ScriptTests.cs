/*
 * Runs short scripts against a small menu and checks what they touch, print and report. The
 * constructor builds the menu with one button, and tests add windows, covers or hidden objects to
 * it. Run splits the text into lines and lets a HeadlessLoop drive the ScriptRunner. Clicks come
 * back through Said(), printed texts through _output, and failures as a ScriptException.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class ScriptTests : InterfaceTest
{
    private readonly StringWriter _output = new();
    private readonly Button _button;

    public ScriptTests()
    {
        // Scripts write Menu_Home: the ending "(Clone)" is no part of the name they look for.
        var menu = Make("Menu_Home(Clone)", 1080, 1920);
        _button = Make<Button>("Button_quest", 300, 100, y: -200, parent: menu);
        // The colour tags split the word, but scripts find and print it as クエスト.
        Make("Text", 300, 60, parent: _button.Object).Add<Label>().Text = "<color=#ffffff>クエ</color>スト";
        _button.Clicked.Add(() => Say("click"));
    }

    /// <summary>
    /// The place 540 1160 is the button's middle: the window's middle is 540 960, and y -200 lies
    /// 200 further down the screen.
    /// </summary>
    [Theory]
    [InlineData("tap Button_quest")]
    [InlineData("tap Menu_Home/Button_quest")]
    [InlineData("tap クエスト")]
    [InlineData("tap 540 1160")]
    [InlineData("wait Button_quest 3\ntap \"Button_quest\"")]
    public void Names_paths_texts_and_places_lead_to_a_button(string lines)
    {
        Run(lines);
        Assert.Equal("click", Said());
    }

    /// <summary>Its middle is out of sight, and the window behind the list takes touches there.</summary>
    [Fact]
    public void A_row_that_is_half_scrolled_out_is_touched_where_it_shows()
    {
        var window = Make("Window", 1080, 1920);
        window.Add<Image>();
        var list = Make("List", 600, 400, parent: window);
        list.Add<RectangleMask>();
        // The row reaches from 120 to 320 above the list's middle, and the list ends at 200. Only
        // the strip from 120 to 200 shows, and the row's middle at 220 is cut off.
        Make<Button>("Row", 600, 200, y: 220, parent: list).Clicked.Add(() => Say("row"));
        Run("tap Row");
        Assert.Equal("row", Said());
    }

    [Fact]
    public void A_step_waits_in_game_time_until_it_can_succeed()
    {
        var cover = Make("Cover", 1080, 1920);
        cover.Add<Image>();
        Delay.Call(cover.Destroy, seconds: 5);

        // The tap cannot reach the button until the cover goes after 5 s. The range below shows
        // that the script then goes on without waiting out its full time.
        Run("tap Button_quest\ngone Cover 1\ntext Button_quest");

        Assert.Equal("click", Said());
        Assert.Equal("クエスト", _output.ToString().Trim());
        Assert.InRange(Clock.RealTime, 5, 6);
    }

    [Fact]
    public void A_clock_that_takes_over_goes_on_with_the_time_stamps_of_the_one_before()
    {
        // Both are read before the run. Whatever the date has gained afterwards, the stamps must
        // have gained too, within a second.
        var (date, stamp) = (Clock.Wall.GetUtcNow(), Clock.Wall.GetTimestamp());
        Run("sleep 60");
        Assert.Equal((Clock.Wall.GetUtcNow() - date).TotalSeconds, Clock.Wall.GetElapsedTime(stamp).TotalSeconds, tolerance: 1);
    }

    [Theory]
    [InlineData("# first\n\ntap Button_guest", "line 3, 'tap Button_guest': not within 10 s. Nothing active has this name or text. Did you mean 'Button_quest'.*Menu_Home/Button_quest \"クエスト\"")]
    [InlineData("tap Hidden", "Menu_Home/Hidden is there, but not to be seen")]
    [InlineData("tap Covered", "Menu_Home/Button_quest lies over Menu_Home/Covered")]
    [InlineData("gone Button_quest 2", "it is still there after 2 s")]
    [InlineData("drag 1 2 3", "a number is wanted as word 5")]
    [InlineData("until Nobody 2\nsleep 1\nagain", "line 1, 'until Nobody 2': not within 2 s")]
    [InlineData("until Nobody 2\nagain", "line 1, 'until Nobody 2': not within 2 s")]
    [InlineData("type abc", "no text field is being edited")]
    [InlineData("key Escape", "there is no key 'Escape'; there are Back, Enter")]
    [InlineData("jump 3", "line 1, 'jump 3': there is no step 'jump'; there are wait, gone, tap")]
    public void An_error_says_which_line_failed_and_what_is_there_instead(string lines, string message)
    {
        var menu = _button.Object.Parent!;
        // Same place as the button but behind it, so a touch there would meet the button.
        Make("Covered", 50, 50, y: -200, parent: menu).MoveToBack();
        Make("Hidden", 50, 50, parent: menu).Scale = Vector2.Zero;

        var error = Assert.Throws<ScriptException>(() => Run(lines));

        // The expected texts are patterns, where ".*" skips what is not checked. Line ends become
        // spaces because a dot does not match a line feed.
        Assert.Matches(message.Replace("(", "\\("), error.Message.ReplaceLineEndings(" "));
    }

    [Fact]
    public void Quit_ends_a_script_before_its_last_line()
    {
        Assert.True(Run("quit\ntap Button_quest"));
        Assert.Equal("", Said());
    }

    [Fact]
    public void While_work_is_under_way_outside_the_clock_of_a_headless_run_stands_still()
    {
        // The work sleeps for 0.3 s of real time, of which the clock may show 0.1 s at most.
        var seconds = HeadlessLoop.Run(async () =>
        {
            var before = Clock.Wall.GetUtcNow();
            await Background.Run(static () => Thread.Sleep(300));
            return (Clock.Wall.GetUtcNow() - before).TotalSeconds;
        });

        Assert.InRange(seconds, 0, 0.1);
    }

    private bool Run(string lines) => HeadlessLoop.Run(ScriptRunner.Read(lines.Split('\n'), _output).Run);
}
