using Orvel.Engine;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Orvel.Game.Tests;

/// <summary>A fresh engine and an unknown player for each test.</summary>
public abstract class GameTest
{
    protected GameTest()
    {
        EngineState.Reset();
        Log.Level = LogLevel.None;
        ServerClock.CreateInstance();
        PlayerDataStore.Instance.Initialize();
        ApiCrypto.SessionToken = "";
        RoomNetwork.Reset();
        (DefineNetwork.Screens, DefineNetwork.GoingToTitle) = (Screens, false);
    }

    protected FakeScreens Screens { get; } = new();

    protected static void Frames(int count)
    {
        while (count-- > 0)
            FrameLoop.Advance();
    }

    /// <summary>Runs frames until the task has ended.</summary>
    protected static T Run<T>(Task<T> task)
    {
        Assert.True(EndsByItself(task), "The task waits for something that does not come.");
        return task.GetAwaiter().GetResult();
    }

    protected static void Run(Task task)
    {
        Assert.True(EndsByItself(task), "The task waits for something that does not come.");
        task.GetAwaiter().GetResult();
    }

    /// <summary>False when nothing is under way any more and two seconds of game time have not ended the task.</summary>
    protected static bool EndsByItself(Task task)
    {
        for (var quietFrames = 0; !task.IsCompleted && quietFrames < 2 * Clock.FramesPerSecond; quietFrames++)
        {
            FrameLoop.Advance();
            Thread.Sleep(1);
            if (OutsideWork.IsUnderWay)
                quietFrames = 0;
        }
        FinishAwaits();
        return task.IsCompleted;
    }

    /// <summary>For tests that start work without waiting for it.</summary>
    protected static void FinishOutsideWork()
    {
        for (var quietFrames = 0; quietFrames < 3; quietFrames++)
        {
            FrameLoop.Advance();
            Thread.Sleep(1);
            if (OutsideWork.IsUnderWay)
                quietFrames = 0;
        }
        FinishAwaits();
    }

    /// <summary>The test runner waits for ever for a continuation that no frame has run.</summary>
    private static void FinishAwaits() => Frames(3);
}
