/*
 * Fixes the order and the timing of one engine frame: posted work, callbacks, coroutines, awaited
 * tasks, animations, late callbacks, end of frame and network. Each part says a word when it runs,
 * and the joined words are the order. Other tests check the thread on which awaited work goes on,
 * the fixed steps and the streams of R3.
 */
using System.Collections;
using R3;

namespace Orvel.Engine.Tests;

public class FrameOrderTests : EngineTest
{
    [Fact]
    public void One_frame_runs_its_phases_in_one_order()
    {
        var speaker = new Speaker { Say = line => Say(line.Split(':')[1]) };
        new SceneObject("x").Attach(speaker);
        // The speaker's first frame passes unheard, so what it says at its start stays out of the
        // comparison.
        Frames(1);
        Said();

        MainThread.Post(() => Say("posted"));
        speaker.Start(Steps());
        Waits().Forget(this);
        Animations.Add(new Animated(Say));
        FrameLoop.WriteNetwork += Write;
        Frames(1);
        FrameLoop.WriteNetwork -= Write;
        Assert.Equal("posted frame routine await clip late end-of-frame network", Said());

        void Write() => Say("network");

        IEnumerator Steps()
        {
            // Holds the word back for the frame under test.
            yield return null;
            Say("routine");
            yield return Wait.EndOfFrame;
            Say("end-of-frame");
        }

        async Task Waits()
        {
            await Delay.NextFrame();
            Say("await");
        }
    }

    [Fact]
    public void What_follows_work_on_another_thread_comes_back_to_the_frame()
    {
        var main = Environment.CurrentManagedThreadId;
        var back = 0;
        MainThread.Post(() => Work().Forget(this));
        // The condition runs on this thread and advances the frames that bring the work back;
        // managed thread ids are never 0.
        Assert.True(SpinWait.SpinUntil(HasComeBack, TimeSpan.FromSeconds(30)));
        Assert.Equal(main, back);

        bool HasComeBack()
        {
            Frames(1);
            return back != 0;
        }

        async Task Work()
        {
            await Task.Run(static () => Thread.Sleep(1));
            back = Environment.CurrentManagedThreadId;
        }
    }

    [Fact]
    public void Late_frames_count_as_two_or_three_and_fixed_steps_follow_scaled_time()
    {
        var steps = 0;
        new SceneObject("x").Attach(new FixedCounter { Count = () => steps++ });
        // Nine elapsed frames count as three: 3/30 = 0.1 seconds, which makes five fixed steps of
        // 0.02.
        FrameLoop.Advance(9);
        Assert.Equal(3 / 30f, Clock.FrameTime, 5);
        Assert.Equal(5, steps);
        Clock.Factor("slow").Value = 0;
        Frames(10);
        Assert.Equal(5, steps);
    }

    [Fact]
    public void Streams_tick_once_a_frame()
    {
        var value = 0;
        Observable.EveryValueChanged(this, _ => value).Subscribe(x => Say($"{x}"));
        Observable.Interval(TimeSpan.FromSeconds(0.01)).Subscribe(_ => Say("timer"));
        // Subscribing has already told the first value, 0.
        Said();
        (value, value) = (1, 2);
        // Between two frames the value was 1 for a moment; one look a frame sees just 2.
        Frames(1);
        Assert.Equal("timer 2", Said());
    }

    private sealed class Animated(Action<string> say) : IAnimated
    {
        public bool Advance(float scaledTime, float realTime)
        {
            say("clip");
            return false;
        }
    }

    private sealed class FixedCounter : Component
    {
        public Action Count { get; init; } = static () => { };

        protected override void OnFixedStep() => Count();
    }
}
