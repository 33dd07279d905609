using System.Runtime.CompilerServices;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Orvel.Engine.Tests;

/// <summary>A fresh engine for each test; an error that no test asked for fails it.</summary>
public abstract class EngineTest : IDisposable
{
    protected readonly List<string> Lines = [];
    protected readonly List<Exception> RaisedErrors = [];

    protected EngineTest()
    {
        MainThread.Enter();
        Log.Level = LogLevel.None;
        Errors.Raised += (_, error) => RaisedErrors.Add(error);
    }

    /// <summary>Before the first test makes the objects of its fields.</summary>
    [ModuleInitializer]
    internal static void BeginFresh()
    {
        EngineState.Reset();
        // Else a test without the engine would await a frame that never comes.
        SynchronizationContext.SetSynchronizationContext(null);
    }

    protected bool ExpectsErrors { get; set; }

    protected void Say(string line) => Lines.Add(line);

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            FrameLoop.Advance();
    }

    /// <summary>What was said since the last call.</summary>
    protected string Said()
    {
        var said = string.Join(" ", Lines);
        Lines.Clear();
        return said;
    }

    public void Dispose()
    {
        // Not at the start: by then a test has already made the objects of its fields.
        BeginFresh();
        GC.SuppressFinalize(this);
        if (!ExpectsErrors)
            Assert.Empty(RaisedErrors);
    }
}
