/*
 * Runs a flickering value over frames and checks what its subscribers receive. The observable
 * computes a value from the frame number and hands the same one to all of them, from Start until
 * Stop, which leaves a last value.
 */
using Orvel.Engine;
using R3;

namespace Orvel.Game.Tests;

public class FlickeringObservableTests : GameTest
{
    [Fact]
    public void All_marks_flicker_alike_frame_by_frame_until_they_are_told_to_stay()
    {
        var flicker = new FlickeringObservable(static frame => frame / 10f);
        var (mark, hidden) = (new SceneObject("mark").Add<Image>(), new SceneObject("hidden").Add<Image>());
        hidden.IsOn = false;
        using var first = flicker.Subscribe(mark.ToAlphaObserver());
        using var second = flicker.Subscribe(hidden.ToAlphaObserver());

        flicker.Start();
        for (var i = 0; i < 4; i++)
            FrameLoop.Advance();
        // The first frame is number 0, so after four frames the value is 3 / 10. The hidden mark
        // is off and keeps its alpha of 1.
        Assert.Equal((0.3f, 1f), (mark.Alpha, hidden.Alpha));

        flicker.Stop(stopValue: 0.8f);
        FrameLoop.Advance();
        Assert.Equal(0.8f, mark.Alpha);

        // With the subscriptions gone, a new start no longer reaches the mark, which stays at 0.8.
        flicker.UnSubscribeAll();
        flicker.Start();
        FrameLoop.Advance();
        Assert.Equal(0.8f, mark.Alpha);
    }

    /// <summary>More than three flashes a second can make people ill.</summary>
    [Fact]
    public void Marks_pulse_once_a_second_unless_they_are_told_otherwise()
    {
        var flicker = new FlickeringObservable();
        var seen = new List<float>();
        using var _ = flicker.Subscribe(seen.Add);
        flicker.Start();
        for (var i = 0; i < 3 * Clock.FramesPerSecond; i++)
            FrameLoop.Advance();
        // Neighbouring values are paired and each fall through 0.5 is counted: one per pulse, so
        // three in three seconds.
        Assert.Equal(3, seen.Zip(seen.Skip(1)).Count(static pair => pair is { First: >= 0.5f, Second: < 0.5f }));
    }
}
