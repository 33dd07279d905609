/*
 * Plays clips written as text on a small tree of objects and checks places, angles and the events
 * that are heard. The constructor writes the clips and a table of scheduled events, builds a panel
 * with a card and two rows, and lets a Listener on the panel report its calls through Say. Tests
 * then step the frames and compare Said(), which hands over what was heard since it was last asked
 * and so starts afresh. Events come from two sources, the clip text and the schedule table, and
 * only scheduled ones outlive a clip that is stopped or never shown.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class ClipTests : PrefabTest
{
    private readonly Listener _listener = new();
    private readonly ClipPlayer _player;
    private readonly SceneObject _card, _row;

    public ClipTests()
    {
        // Times are frames. The events stand out of order on purpose: they must be sorted by time,
        // while OnHit and the cue, both at 3, keep the order in which they are written.
        Write("slide.clip", """
            clip 6
                as panel_in
                self  move 0: -100 20  4: 0 0 linear
                card
                    scale 0: 0  6: 1 linear
                    alpha 0: 0  3: 1 hold
                rows  each 2  turn 0: 0  2: 90 linear
                at 3 OnHit 7
                at 0 OnBegin
                at 6 OnEnd
                at 3 cue thud
            """);
        Write("round.clip", "clip 3 loop\n    self turn 0: 0  3: 90 linear\n    at 1 OnHit");
        Write("rule.clip", "clip 9\n    self move 0: 0 0  9: 9 0");
        // Times here are seconds. With 30 frames a second, the end at 0.3 matches the nine frames
        // of rule.clip. For hidden there are only these rows and no clip text, so it can run
        // without anything to show.
        Write("clip_schedules.csv", """
            clip,prefab,component,event,argument,time
            rule,,Listener,OnHit,1,0.1
            rule,,Listener,OnHit,2,0.2
            rule,,Listener,end,,0.3
            hidden,,Listener,OnBegin,,0
            hidden,,Listener,OnHit,3,0.1
            hidden,,Listener,end,,0.2
            """);
        var panel = new SceneObject("panel", withRectangle: true);
        panel.Rectangle!.Size = new Vector2(400, 400);
        _card = new SceneObject("card", panel, withRectangle: true);
        var rows = new SceneObject("rows", panel, withRectangle: true);
        _ = new SceneObject("a", rows, withRectangle: true);
        // The second row is the one to watch: "each 2" starts a child two frames after the one
        // before it, so the first would show no delay.
        _row = new SceneObject("b", rows, withRectangle: true);
        panel.Attach(_listener);
        _player = panel.Add<ClipPlayer>();
        // The exclamation mark tells that an event arrived while the player was not playing;
        // expected texts with and without it differ in just that.
        _listener.Say = line => Say(_player.IsPlaying ? line : $"{line}!");
        _player.Cue.Add(Say);
    }

    /// <summary>
    /// The first frame shows time 0, so after three frames the clip is at 2: X is -100 + 100 * 2/4
    /// = -50, alpha still holds 0 and the second row has not begun. At 3 that row is one frame into
    /// its turn, 45 of 90. Y and angle change their sign, as clips count downwards and clockwise.
    /// </summary>
    [Fact]
    public void The_first_frame_shows_the_beginning_and_the_last_one_the_end()
    {
        Assert.True(_player.Play("slide"));
        Frames(1);
        Assert.Equal((new Vector2(-100, -20), Vector2.Zero), (_player.Object.Position, _card.Scale));
        Frames(2);
        Assert.Equal(-50, _player.Object.Position.X, 3);
        Assert.Equal((0, 0), (_card.Get<Group>()!.Alpha, _row.Angle));
        Frames(1);
        Assert.Equal(1, _card.Get<Group>()!.Alpha);
        Assert.Equal(-45, _row.Angle, 3);
        Frames(2);
        Assert.True(_player.IsPlaying);
        Frames(1);
        Assert.False(_player.IsPlaying);
        Assert.Equal((new Vector2(0, 0), Vector2.One), (_player.Object.Position, _card.Scale));
    }

    /// <summary>
    /// Three ticks a step let several events fall into one step, which must change neither their
    /// order nor their number. An end without a mark shows that OnEnd is called before IsPlaying
    /// turns false.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Events_come_in_order_and_the_last_one_while_the_clip_still_plays(int ticks)
    {
        _player.Play("slide");
        for (var i = 0; i < 7; i++)
            FrameLoop.Advance(ticks);
        Assert.Equal("begin hit7 thud end", Said());
    }

    /// <summary>
    /// Keys are offsets from where the object belongs. After two frames it stands at -75, and a
    /// restart must not take that for its home, or it would end at -75 instead of 0. A position set
    /// from outside during the clip does become the new home, hence 30.
    /// </summary>
    [Fact]
    public void A_clip_starts_from_where_the_object_belongs_by_now()
    {
        _player.Play("slide");
        Frames(2);
        _player.Stop();
        _player.Play("slide");
        Frames(7);
        Assert.Equal(0, _player.Object.Position.X, 3);

        _player.Play("slide");
        Frames(2);
        _player.Object.Position = new Vector2(30, 0);
        Frames(5);
        Assert.Equal(30, _player.Object.Position.X, 3);
    }

    /// <summary>
    /// Nine frames reach time 8, which is 2 within the third round of three: 60 of 90 degrees. The
    /// hits fell at 1, 4 and 7.
    /// </summary>
    [Fact]
    public void A_loop_goes_on_without_losing_time_or_events()
    {
        _player.Play("round");
        Frames(9);
        Assert.True(_player.IsPlaying);
        Assert.Equal("hit0 hit0 hit0", Said());
        Assert.Equal(-60, _player.Object.Angle, 2);
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands_still()
    {
        Clock.Factor("pause").Value = 0;
        _player.Play("slide");
        Frames(9);
        Assert.True(_player.IsPlaying);
        _player.InRealTime = true;
        Frames(7);
        Assert.False(_player.IsPlaying);
    }

    /// <summary>
    /// Two frames end well before the first event at 0.1. Finish and another clip deliver the
    /// outstanding events at once, while the player still plays, so they bear no mark. After a
    /// stop, switching off or destruction they come later at their own times, and the end of the
    /// scene drops them.
    /// </summary>
    [Theory]
    [InlineData("stop", "hit1! hit2!")]
    [InlineData("finish", "hit1 hit2")]
    [InlineData("other clip", "hit1 hit2 begin hit3")]
    [InlineData("off", "hit1! hit2!")]
    [InlineData("gone", "hit1! hit2!")]
    [InlineData("end of scene", "")]
    public void Events_that_rules_hang_on_come_once_however_the_clip_ends(string end, string heard)
    {
        _player.Play("rule");
        Frames(2);
        switch (end)
        {
            case "stop": _player.Stop(); break;
            case "finish": _player.Finish(); break;
            case "other clip": _player.Play("hidden"); break;
            case "off": _player.Object.IsOn = false; break;
            case "gone": _player.Object.Destroy(); break;
            case "end of scene": EndScene(); break;
        }
        Frames(12);
        Assert.Equal(heard, Said());
    }

    /// <summary>
    /// The fault is found by checking the texts alone, without playing, and whether the name comes
    /// from a clip or from the schedule.
    /// </summary>
    [Theory]
    [InlineData("wrong.clip", "clip 3\n    at 1 OnWait")]
    [InlineData("clip_schedules.csv", "clip,prefab,component,event,argument,time\nrule,,SampleDialog,OnWait,,0.1")]
    public void An_event_cannot_be_a_routine(string file, string text)
    {
        Write(file, text);
        Assert.StartsWith($"{file} : error : 'OnWait' is a routine", Assert.Single(Resources.FindFaults(Resources.Texts)));
    }

    [Fact]
    public void Without_a_player_or_while_off_the_schedule_runs_unseen()
    {
        ((ClipPlayer?)null).PlaySurely("hidden", _listener);
        Frames(1);
        Assert.Equal("begin!", Said());
        Frames(8);
        Assert.Equal("hit3!", Said());

        // While the object is off, Play is true for rule because the table has rows for it, and
        // false for slide, whose events stand only in the clip and are not heard.
        _player.Object.IsOn = false;
        Assert.True(_player.Play("rule"));
        Assert.False(_player.Play("slide"));
        Frames(12);
        Assert.Equal("hit1! hit2!", Said());
    }

    /// <summary>
    /// The hit comes at time 1, in the second frame, and hidden begins at time 0. Its OnBegin must
    /// be heard in that same frame and not one later.
    /// </summary>
    [Fact]
    public void An_event_may_start_a_clip_whose_first_event_comes_in_the_same_frame()
    {
        _listener.Say = line =>
        {
            Say(line);
            if (line == "hit0")
                _player.Play("hidden");
        };
        _player.Play("round");
        Frames(2);
        Assert.Equal("hit0 begin", Said());
    }

    /// <summary>
    /// No frame runs between switching on and the check, so the start cannot wait for the next
    /// update.
    /// </summary>
    [Fact]
    public void An_automatic_player_starts_inside_the_call_that_switches_it_on()
    {
        _player.Automatic = true;
        _player.Clips.Add(_player.Find("slide")!);
        _player.Object.IsOn = false;
        _player.Object.IsOn = true;
        Assert.True(_player.IsPlaying);
    }

    [Theory]
    [InlineData("clip 6\n    self\n        scal 0: 1 in-quid", "Did you mean 'in-quad'?")]
    [InlineData("clip 6\n    self", "'self' does nothing")]
    [InlineData("clip six", "the length in frames")]
    [InlineData("clip 6\n    self move 5: 1  2: 3", "in the order of their times")]
    [InlineData("clip 6\n    self move 0, 1", "keys such as")]
    public void A_mistake_is_told_with_its_place(string text, string advice)
    {
        Write("wrong.clip", text);
        Assert.Contains(advice, Assert.Throws<NotationException>(() => _player.Play("wrong")).Message);
    }

    private void EndScene()
    {
        // The object is given to a scene so that the load can end it, and the maker builds
        // nothing, so whatever is heard afterwards could only come from the old scene.
        _player.Object.Scene = "battle";
        Scenes.Maker = static _ => { };
        Scenes.Load("next");
    }

    private sealed class Listener : Component
    {
        public Action<string> Say = null!;

        private void OnBegin() => Say("begin");

        private void OnHit(int number) => Say($"hit{number}");

        private void OnEnd() => Say("end");
    }
}
