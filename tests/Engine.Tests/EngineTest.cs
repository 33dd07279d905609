[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Orvel.Engine.Tests;

/// <summary>A fresh engine for each test; an error that no test asked for fails it.</summary>
public abstract class EngineTest : IDisposable
{
    protected readonly List<string> Lines = [];
    protected readonly List<Exception> RaisedErrors = [];

    protected EngineTest()
    {
        EngineState.Reset();
        Log.Level = LogLevel.None;
        Errors.Raised += (_, error) => RaisedErrors.Add(error);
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
        if (!ExpectsErrors)
            Assert.Empty(RaisedErrors);
        GC.SuppressFinalize(this);
    }
}
