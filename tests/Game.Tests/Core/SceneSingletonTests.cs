/*
 * Checks how SceneSingleton picks its one instance, using a private Sample component. Frames
 * matter here: the second instance is looked at after a frame has run, and so is the instance that
 * follows a scene change. GameTest resets the engine before each test, so no instance is left over
 * from another.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests;

public class SceneSingletonTests : GameTest
{
    [Fact]
    public void There_is_one_and_a_second_removes_itself_but_not_its_object()
    {
        var first = new SceneObject("first").Add<Sample>();
        var second = new SceneObject("second").Add<Sample>();
        Assert.Same(first, Sample.Instance);
        FrameLoop.Advance();
        Assert.True(second.Object.IsAlive() && !second.IsAlive());
        Assert.Same(first, Sample.Instance);
    }

    [Fact]
    public void The_next_scene_brings_its_own()
    {
        Scenes.Maker = static name => new SceneObject(name).Add<Sample>();
        Scenes.Load("one");
        FrameLoop.Advance();
        var old = Sample.Instance;
        Scenes.Load("two");
        FrameLoop.Advance();
        Assert.NotSame(old, Sample.Instance);
    }

    [Fact]
    public void One_that_is_off_does_not_count()
    {
        // The object is switched off before Sample is added, so Instance finds none and throws.
        new SceneObject("off") { IsOn = false }.Add<Sample>();
        var error = Assert.Throws<InvalidOperationException>(() => Sample.Instance);
        Assert.Equal($"Not Found Instance type : {typeof(Sample).FullName}", error.Message);
    }

    private sealed class Sample : SceneSingleton<Sample>;
}
