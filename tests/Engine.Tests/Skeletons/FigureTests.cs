/*
 * Checks how a Figure plays motions, tells of cues and ends, poses its parts and casts a shadow.
 * The constructor fills the static Resources with one square sprite, the Doll skeleton and three
 * motions, then loads the doll into _figure. Cues and ends are spoken in the order they come, so
 * Said() gives the course of events. Tests run whole frames and compare times, poses or attachment
 * names. The last test feeds in faulty texts instead and reads the faults found.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine.Tests;

public class FigureTests : EngineTest
{
    /// <summary>
    /// Motion texts count in frames and run.Time in seconds: a cue "at 5" comes at 5 / 30 s.
    /// </summary>
    private const float Frame = 1f / 30;

    /// <summary>A head on a body, and an arm with its mirror image. Every part is a square of 10 round the origin.</summary>
    private const string Doll = """
        skeleton
            motions own all
            bone body
                bone arm  at 0 0  turn 10
                    bone weapon  lean 30
                bone arm_l  mirrored
                bone scarf  loose 50%
            slot body on body
            slot weapon on weapon
            slot face on body
            slot brow on body with face
            skin default
                body  square
                weapon  sword: square
                weapon  bow: square square
                face  calm: square
                face  glad: square
                brow  calm: square
                brow  glad: square square
            skin gold
                body  golden: square #FFCB3D
        """;

    private readonly Figure _figure;

    public FigureTests()
    {
        // No pixels are needed, since these tests read only poses, names and bounds.
        var square = new Sprite { Name = "square", Page = new SpritePage(""), Source = default, Size = new SKSize(10, 10), Origin = new SKPoint(5, 5) };
        Resources.Sprites = new SpriteStore([square], []);
        // Replaced before each test, because xUnit makes a new instance every time; texts that one
        // test adds do not reach the next.
        Resources.SkeletonTexts = new TextArchive();
        Add("doll.skeleton", Doll);
        Add("all/idle.motion", "motion 10 loop\n    at 5 cue tick\n    body  move 0: 0 0  5: 30 0 linear  10: 0 0 linear");
        Add("all/hit.motion", "motion 6\n    face  sprite 0: glad\n    body  move 0: 100 0\n    at 2 cue thud");
        // The skeleton lists "motions own all", so this "hit" wins over the one in "all". Tests
        // count on its 3 frames and its place at 60; the other has 6 and 100.
        Add("own/hit.motion", "motion 3\n    face  sprite 0: glad\n    body  move 0: 60 0\n    at 2 cue thud");
        _figure = new SceneObject("figure", withRectangle: true).Add<Figure>();
        _figure.Skeleton = Skeleton.Load("doll");
        _figure.Ended.Add(run => Say($"end of {run.Name}"));
        _figure.Cue.Add(Say);
    }

    [Fact]
    public void Every_round_of_a_loop_tells_its_cues_and_its_end()
    {
        var run = _figure.Play("idle")!;
        // The first frame after Play shows the start, so time is still 0. The next 25 make two
        // rounds of 10 and half a third: cues at 5, 15 and 25, ends at 10 and 20.
        Frames(1);
        Assert.Equal(0, run.Time);
        Frames(25);
        Assert.Equal("tick end of idle tick end of idle tick", Said());
        Assert.Equal(5 * Frame, run.Time, 1e-4f);
    }

    [Fact]
    public void Figures_side_by_side_are_at_different_moments_of_a_loop_that_says_so()
    {
        Add("all/breathe.motion", "motion 60 loop apart\n    body  move 0: 0 0  30: 0 5");
        // Sorted starting times of six plays must lie more than 4 frames apart in a loop of 60.
        // Played without looping, the same motion starts at 0.
        var begun = Enumerable.Range(0, 6).Select(_ => _figure.Play("breathe")!.Time).Order().ToArray();
        Assert.All(begun.Zip(begun.Skip(1)), static x => Assert.True(x.Second - x.First > 4 * Frame));
        Assert.Equal(0, _figure.Play("breathe", loops: false)!.Time);
    }

    [Fact]
    public void Whoever_hears_the_end_may_rewind_or_start_another_motion()
    {
        var swings = 0;
        _figure.Play("hit")!.Ended += run =>
        {
            // The first two ends rewind the same run, and the third starts "idle". That makes
            // three times 3 frames, plus the first frame that shows the start.
            if (++swings < 3)
                run.Time = 0;
            else
                _figure.Play("idle");
        };
        Frames(3 * 3 + 1);
        Assert.Equal("thud end of hit thud end of hit thud end of hit", Said());
        Assert.Equal(("idle", 0), (_figure.Playing!.Name, _figure.Playing.Time));
    }

    [Fact]
    public void Motions_follow_each_other_without_losing_time()
    {
        _figure.Speed = 1.5f;
        _figure.Play("hit");
        _figure.Queue("hit");
        var last = _figure.Queue("idle")!;
        // At speed 1.5, four frames cover 6 frames of motion, exactly two hits, so "idle" begins
        // here. Two more frames bring it to 3, with nothing lost at the joins.
        Frames(1 + 4);
        Assert.Same(last, _figure.Playing);
        Frames(2);
        Assert.Equal(3 * Frame, last.Time, 1e-4f);
    }

    [Fact]
    public void A_motion_can_be_cut_at_both_ends()
    {
        var run = _figure.Play("idle", loops: false)!;
        // The run starts at 4 and ends at 6. Two frames show 4 and 5, so it is not over yet, and
        // the cue at 5 is told once.
        run.Time = 4 * Frame;
        run.End = 6 * Frame;
        Frames(2);
        Assert.False(run.IsOver);
        Frames(5);
        Assert.True(run.IsOver);
        Assert.Equal("tick end of idle", Said());
    }

    [Fact]
    public void An_unknown_motion_disturbs_nothing()
    {
        _figure.Play("idle");
        Assert.False(_figure.HasMotion("dance"));
        // Play and Queue return null for an unknown name and leave the current run alone.
        Assert.Null(_figure.Play("dance"));
        Assert.Null(_figure.Queue("dance"));
        Assert.Equal("idle", _figure.Playing!.Name);
    }

    [Fact]
    public void Motions_end_in_time_although_the_figure_is_off()
    {
        _figure.Play("hit");
        _figure.Object.IsOn = false;
        // One frame for the start and three for the motion.
        Frames(4);
        Assert.Equal("thud end of hit", Said());
    }

    [Fact]
    public void Its_own_motion_gives_way_to_others()
    {
        _figure.Motion = "idle";
        Assert.Equal("idle", _figure.Playing!.Name);
        _figure.Play("hit");
        // Setting Motion while another motion plays does not break that one off; Restart brings
        // "idle" back.
        _figure.Motion = "idle";
        Assert.Equal("hit", _figure.Playing.Name);
        _figure.Restart();
        Assert.Equal("idle", _figure.Playing.Name);
    }

    [Fact]
    public void A_blow_holds_the_figure_for_its_frames()
    {
        var run = _figure.Play("hit")!;
        Frames(2);
        // The run has got to frame 1. It stays there for the two frames held, and the next one
        // takes it to 2.
        _figure.StandStill(2 * Frame);
        Frames(2);
        Assert.Equal(Frame, run.Time, 1e-4f);
        Frames(1);
        Assert.Equal(2 * Frame, run.Time, 1e-4f);
    }

    [Fact]
    public void A_new_motion_takes_three_frames_from_the_last_pose()
    {
        _figure.Play("idle");
        Frames(2);
        var start = _figure.Bounds.Middle.X;
        _figure.Play("hit");
        float[] way = new float[4];
        for (var i = 0; i < way.Length; i++)
        {
            Frames(1);
            // The share of the way from the old pose to 60, where "hit" holds the body. It grows
            // by a third each frame and then stays at 1.
            way[i] = (_figure.Bounds.Middle.X - start) / (60 - start);
        }
        Assert.Equal([0.333f, 0.667f, 1, 1], way.Select(static x => MathF.Round(x, 3)));
    }

    [Fact]
    public void What_code_shows_outlasts_motions_until_it_is_given_back()
    {
        Assert.True(_figure.Show("weapon", "bow"));
        // A name that the slot does not have is refused, and the bow stays.
        Assert.False(_figure.Show("weapon", "spoon"));
        _figure.Play("hit");
        Frames(1);
        Assert.Equal(("bow", "glad"), (_figure.AttachmentIn("weapon"), _figure.AttachmentIn("face")));

        // Null empties the slot, even against a motion that shows "glad".
        _figure.Show("face", null);
        Frames(1);
        Assert.Null(_figure.AttachmentIn("face"));
        // "calm" is the face's first attachment. Showing it gives the slot back, so the motion's
        // "glad" returns.
        _figure.Show("face", "calm");
        Frames(1);
        Assert.Equal("glad", _figure.AttachmentIn("face"));

        // The gold skin has only a body, so the weapon shown by code stays until ResetPose brings
        // back the sword.
        _figure.Skin = "gold";
        Assert.Equal(("golden", "bow"), (_figure.AttachmentIn("body"), _figure.AttachmentIn("weapon")));
        _figure.ResetPose();
        Assert.Equal("sword", _figure.AttachmentIn("weapon"));
    }

    [Fact]
    public void The_shadow_stays_on_the_ground()
    {
        Add("all/leap.motion", "motion 4\n    body  move 0: 30 -132");
        var shadow = new SceneObject("shadow", withRectangle: true).Add<FigureShadow>();
        shadow.Figure = _figure;
        _figure.Object.Position = new Vector2(100, 50);
        _figure.Play("leap");
        Frames(1);
        // The shadow follows sideways, 100 + 30, but keeps the figure's own y of 50. It shrinks to
        // two thirds for the move of 132.
        Assert.Equal(new Vector2(130, 50), shadow.Object.Position);
        Assert.Equal(2 / 3f, shadow.Object.Scale.X, 1e-4f);
    }

    /// <summary>
    /// Line and column count from 1. In "    slot b on c" the c is the 15th sign, hence (3,15).
    /// </summary>
    [Theory]
    [InlineData("all/new.motion", "motion 5\n    arm  trun 0: 1", "(2,5): error : Bones have no 'trun'. Did you mean 'turn'?")]
    [InlineData("new.skeleton", "skeleton\n    bone a\n    slot b on c", "(3,15): error : There is no bone 'c' above this line.")]
    [InlineData("new.skeleton", "skeleton\n    bone a\n    slot b on a\n    skin default\n        b  sqare", "(5,12): error : There is no sprite 'sqare'. Did you mean 'square'?")]
    [InlineData("new.skeleton", "skeleton\n    bone a  trun 4", "(2,13): error : A bone has no 'trun'. Did you mean 'turn'?")]
    public void Mistakes_are_told_with_their_place(string key, string text, string fault)
    {
        Add(key, text);
        // Single also proves that the doll and its motions have no faults of their own.
        Assert.Contains(fault, Assert.Single(Resources.FindFaults(Resources.SkeletonTexts)));
    }

    private static void Add(string key, string text) => Resources.SkeletonTexts.Add(key, key, text);
}
