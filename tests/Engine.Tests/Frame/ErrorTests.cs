/*
 * Checks that errors which nobody catches reach Errors.Raised, where the base class collects them.
 */
using System.Runtime.CompilerServices;

namespace Orvel.Engine.Tests.Frame;

public class ErrorTests : EngineTest
{
    [Fact]
    public void The_error_of_a_task_that_nobody_keeps_is_reported()
    {
        ExpectsErrors = true;
        Drop();
        // Finalizers run on a thread of their own and at no promised time, hence up to 100 tries.
        for (var tries = 0; RaisedErrors.Count == 0 && tries < 100; tries++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Frames(1);
        }
        Assert.Contains(RaisedErrors, static error => error.Message == "lost");
    }

    [Fact]
    public void A_listener_that_fails_stops_nobody()
    {
        ExpectsErrors = true;
        // It joins after the collecting listener, and its own error must not be raised again.
        Errors.Raised += static (_, _) => throw new InvalidOperationException("deaf");
        Errors.Guard(static () => throw new InvalidOperationException("first"));
        Assert.Single(RaisedErrors);
    }

    /// <summary>
    /// Inlined, the test method itself could keep the task alive. Reading IsFaulted does not count
    /// as seeing the error.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Drop()
    {
        var dropped = Task.FromException(new InvalidOperationException("lost"));
        Assert.True(dropped.IsFaulted);
    }
}
