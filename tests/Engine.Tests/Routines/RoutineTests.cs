/*
 * Checks when routines started on a component take their steps and how they end. The routines are
 * mostly local iterators that Say a word at each step, and a test runs some frames and compares
 * the words in order. All of them belong to _owner, whose state and clock the tests change while a
 * routine waits.
 */
using System.Collections;

namespace Orvel.Engine.Tests;

public class RoutineTests : EngineTest
{
    private readonly Speaker _owner = new SceneObject("owner").Add<Speaker>();

    [Fact]
    public void A_routine_runs_to_its_first_wait_at_once_and_then_takes_one_step_a_frame()
    {
        _owner.Start(Steps());
        Assert.Equal("1", Said());
        Frames(1);
        Assert.Equal("2", Said());
        // Turning the object off does not hold its routines: the third step still comes.
        _owner.Object.IsOn = false;
        Frames(1);
        Assert.Equal("3", Said());

        IEnumerator Steps()
        {
            Say("1");
            yield return null;
            Say("2");
            yield return "an unknown value waits for the next frame";
            Say("3");
        }
    }

    [Fact]
    public void The_end_of_a_nested_routine_costs_no_frame()
    {
        _owner.Start(Outer());
        // This one frame ends Inner, goes on in Outer, runs Started through at once and reaches
        // "over".
        Frames(1);
        Assert.Equal("inner outer started over", Said());

        IEnumerator Outer()
        {
            yield return Inner();
            Say("outer");
            yield return _owner.Start(Started());
            Say("over");
        }

        IEnumerator Inner()
        {
            yield return null;
            Say("inner");
        }

        IEnumerator Started()
        {
            Say("started");
            // Makes the method an iterator although it never waits, so it is over as soon as it is
            // started.
            yield break;
        }
    }

    [Fact]
    public void Scaled_waits_stand_still_with_the_time_scale()
    {
        Clock.Factor("pause").Value = 0;
        _owner.Start(After(Wait.Seconds(0.1), "scaled"));
        _owner.Start(After(Wait.RealSeconds(0.1), "real"));
        // Five frames of 1/30 s are 0.17 s, enough for the real wait of 0.1 s, while the scaled
        // one has not moved. Three frames at full speed then make up its 0.1 s.
        Frames(5);
        Assert.Equal("real", Said());
        Clock.Factor("pause").Value = 1;
        Frames(3);
        Assert.Equal("scaled", Said());
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("destroy")]
    [InlineData("fail")]
    public void Every_early_end_runs_the_finally_blocks(string how)
    {
        ExpectsErrors = how == "fail";
        var routine = _owner.Start(Steps());
        if (how == "stop") routine.Stop();
        if (how == "destroy") _owner.Object.Destroy();
        // Stop and destroy end the routine at its first wait; "fail" needs this frame to resume
        // and throw.
        Frames(1);
        Assert.Equal("let go", Said());
        Assert.True(routine.IsOver);

        IEnumerator Steps()
        {
            try
            {
                yield return null;
                if (how == "fail") throw new InvalidOperationException();
                yield return null;
            }
            finally { Say("let go"); }
        }
    }

    private IEnumerator After(Wait wait, string line)
    {
        yield return wait;
        Say(line);
    }
}
