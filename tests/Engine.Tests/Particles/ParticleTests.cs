/*
 * Checks when a tree of two particle systems, one below the other, counts as playing and when it
 * tells its end. The constructor builds the pair and logs their Ended events; the tests then start
 * the upper one and let frames pass.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class ParticleTests : EngineTest
{
    private readonly Particles _top, _below;

    public ParticleTests()
    {
        using var sprite = new SampleSprite(static (_, _) => uint.MaxValue);
        _top = Make(null, sprite.Sprite);
        _below = Make(_top.Object, sprite.Sprite);
        _top.Ended.Add(() => Say("ended"));
        // The end is to be told by the system that was started, so this word in the log makes a
        // comparison fail.
        _below.Ended.Add(() => Say("wrong"));
    }

    [Fact]
    public void The_end_is_told_once_when_the_last_particle_below_has_died()
    {
        // Outlives the upper system, whose particles last 0.2, so after 20 frames just the lower
        // ones keep the whole playing.
        _below.Life = new Vector2(1);
        _top.Play();
        Frames(20);
        Assert.Equal(("", true), (Said(), _top.IsPlaying));
        Frames(20);
        Assert.Equal(("ended", false), (Said(), _top.IsPlaying));
    }

    [Fact]
    public void Without_loop_the_present_round_is_the_last()
    {
        _top.SetLooping(true);
        _top.Play();
        Frames(60);
        Assert.True(_top.IsPlaying);
        // Does not stop at once: the running round is finished, and the end comes when its
        // particles have died.
        _top.SetLooping(false);
        Frames(20);
        Assert.Equal("ended", Said());
    }

    [Fact]
    public void Switching_the_object_on_again_starts_anew()
    {
        _top.IsAutomatic = true;
        _top.Object.IsOn = false;
        Assert.False(_top.IsPlaying);
        // Checked without a frame in between, so playing starts with the switch itself.
        _top.Object.IsOn = true;
        Assert.True(_top.IsPlaying);
    }

    private static Particles Make(SceneObject? parent, Sprite sprite)
    {
        // Starts with IsAutomatic off, so that a test decides when to call Play.
        var made = new SceneObject("Particles", parent).Add<Particles>();
        (made.IsAutomatic, made.Burst, made.Duration, made.Life) = (false, 5, 0.2f, new Vector2(0.2f));
        made.Sprites.Add(sprite);
        return made;
    }
}
