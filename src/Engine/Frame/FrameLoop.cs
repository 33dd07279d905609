namespace Orvel.Engine;

/// <summary>One frame, one order. Everything in the game leans on this order; nothing runs outside it.</summary>
public static class FrameLoop
{
    /// <summary>Tells the display that a new logic frame is ready; none without a window.</summary>
    internal static Action? Draw { get; set; }

    /// <summary>Network writes, at the end of the logic of a frame.</summary>
    public static event Action? WriteNetwork;

    /// <summary>Runs one logic frame that counts as so many thirtieths of a second.</summary>
    public static void Advance(int ticks = 1)
    {
        MainThread.Enter();
        FrameStatistics.Begin();
        Clock.Advance(ticks);

        MainThread.RunPosted();
        Errors.Guard(Input.Dispatch);
        Callbacks.FirstFrames();
        Callbacks.FixedSteps();
        Callbacks.Frames();
        RoutineRunner.Step();
        Delay.Resume();
        Animations.Advance();
        Callbacks.FirstFrames();
        Callbacks.LateFrames();
        RoutineRunner.EndFrame();
        Graveyard.Bury();
        Errors.Guard(WriteNetwork);
        Errors.Guard(Layouts.Update);
        Errors.Guard(Draw);
        Animations.MarkDrawn();
        Scenes.Change();
        FrameStatistics.End();
    }
}
