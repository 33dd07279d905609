using Orvel.Engine;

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
        Assert.Equal((0.3f, 1f), (mark.Alpha, hidden.Alpha));

        flicker.Stop(stopValue: 0.8f);
        FrameLoop.Advance();
        Assert.Equal(0.8f, mark.Alpha);

        flicker.UnSubscribeAll();
        flicker.Start();
        FrameLoop.Advance();
        Assert.Equal(0.8f, mark.Alpha);
    }
}
