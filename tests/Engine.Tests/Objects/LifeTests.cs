/*
 * Pins down the order in which objects and scenes call back. Add attaches a Speaker that logs its
 * callbacks as name:callback, and scene events are logged beside them. Said returns the log and
 * empties it, so a test calls it once to drop what its preparation caused and then compares the
 * rest as one string. Order and number of callbacks are therefore part of what is expected.
 */
namespace Orvel.Engine.Tests;

public class LifeTests : EngineTest
{
    [Fact]
    public void An_object_is_complete_before_its_callbacks_run_from_the_top_down()
    {
        var parent = new SceneObject("parent");
        Add(parent);
        Said();

        // Until Close the callbacks of the new objects are held back, so "created" of top already
        // finds the object below it.
        Birth.Open();
        var top = new SceneObject("top", parent);
        Add(top);
        Add(new SceneObject("below", top));
        Assert.Equal("", Said());
        Birth.Close(top);

        Assert.Equal("top:created below:created top:enabled below:enabled parent:children", Said());
        // The parent has had no frame yet either, so it also gets its first one here; the three
        // phases run through the whole tree one after another.
        Frames(1);
        Assert.Equal("parent:first top:first below:first parent:frame top:frame below:frame parent:late top:late below:late", Said());
    }

    [Fact]
    public void What_is_made_while_off_waits_for_its_first_activation()
    {
        var off = new SceneObject("off") { IsOn = false };
        var speaker = Add(off);
        Frames(1);
        Assert.Equal("", Said());
        // Switches the object off again from inside "created", so "enabled" must not follow; for
        // other callbacks it assigns the present value and changes nothing.
        speaker.Does = what => off.IsOn = what != "created" && off.IsOn;

        off.IsOn = true;
        Assert.Equal("off:created", Said());
        speaker.Does = static _ => { };
        // "created" has been used up by the first activation, though that was cut short, and now
        // just "enabled" and "disabled" alternate.
        off.IsOn = true;
        off.IsOn = false;
        off.IsOn = true;
        Assert.Equal("off:enabled off:disabled off:enabled", Said());
        Frames(1);
        Assert.Equal("off:first off:frame off:late", Said());
    }

    [Fact]
    public void A_destroyed_object_answers_until_the_end_of_its_frame()
    {
        var parent = new SceneObject("parent");
        Add(parent);
        var child = new SceneObject("child", parent);
        Add(child);
        Frames(1);
        Said();

        child.Destroy();
        Assert.Equal("child:disabled", Said());
        Assert.True(child.IsAlive());
        Assert.Empty(parent.Children);
        Assert.Null(Scenes.Find("child"));
        // Switching on an object that is already destroyed must bring no "enabled" and no further
        // frame.
        child.IsOn = true;
        Frames(1);
        Assert.Equal("parent:frame parent:late child:destroyed parent:children", Said());
        Assert.False(child.IsAlive());
    }

    [Fact]
    public void The_old_scene_ends_in_every_part_before_the_new_one_is_made()
    {
        Scenes.Maker = name => Add(new SceneObject(name));
        Scenes.Unloaded += name => Say($"-{name}");
        Scenes.Loaded += name => Say($"+{name}");
        Scenes.Load("a");
        Frames(2);
        var kept = new SceneObject("kept");
        kept.KeepAcrossScenes();
        // The condition never becomes true, so the wait can end only through the EndToken of the
        // object.
        WaitForEnd(Scenes.Find("a")!).Forget(this);
        Said();

        Scenes.Load("lost");
        // Replaces the request before it: "lost" is never made, and the change waits until the
        // frame of the old scene is over.
        Scenes.Load("b");
        Frames(1);

        Assert.Equal("a:frame a:late a:disabled a:destroyed waited -a b:created b:enabled +b", Said());
        Assert.True(kept.IsAlive());

        async Task WaitForEnd(SceneObject x)
        {
            try { await Delay.Until(() => false, x.EndToken); }
            finally { Say("waited"); }
        }
    }

    [Fact]
    public void At_the_end_of_the_program_what_was_kept_across_scenes_ends_last()
    {
        var kept = new SceneObject("kept");
        Add(kept);
        kept.KeepAcrossScenes();
        Scenes.Maker = name => Add(new SceneObject(name));
        Scenes.Load("a");
        Frames(1);
        Said();

        // Kept was made first and yet ends last, so objects of the scene can still use it while
        // they end.
        Scenes.EndAll();

        Assert.Equal("a:disabled a:destroyed kept:disabled kept:destroyed", Said());
    }

    [Fact]
    public void A_failing_callback_names_its_owner_and_stops_nobody_else()
    {
        ExpectsErrors = true;
        var owner = "";
        Errors.Raised += (name, _) => owner = name;
        // Bad is made before good, so its exception comes first and would keep good from its frame
        // if it were not caught per callback.
        Add(new SceneObject("bad")).Does = what => { if (what == "frame") throw new InvalidOperationException("oops"); };
        Add(new SceneObject("good"));
        Frames(1);
        Assert.Contains("good:frame", Said());
        Assert.Equal("Speaker of 'bad'", owner);
    }

    private Speaker Add(SceneObject x)
    {
        // Say is set before attaching, because on an active object attaching calls "created" and
        // "enabled" at once.
        var speaker = new Speaker { Say = Say };
        x.Attach(speaker);
        return speaker;
    }
}
