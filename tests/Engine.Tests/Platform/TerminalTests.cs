/*
 * Checks that Terminal.Say returns while the console is blocked and that the lines arrive later in
 * order. Console.Out belongs to the whole process, so it is kept and put back by Dispose.
 */
using System.Collections.Concurrent;

namespace Orvel.Engine.Tests;

public sealed class TerminalTests : IDisposable
{
    private readonly TextWriter _usual = Console.Out;

    [Fact]
    public void Nobody_waits_for_a_terminal_that_stands_still()
    {
        using var terminal = new StandingTerminal();
        Console.SetOut(terminal);
        Terminal.Say("one");
        Terminal.Say("two");
        Assert.Empty(terminal.Lines);
        // Stays set, so both waiting lines get through.
        terminal.GoesOn.Set();
        Assert.True(SpinWait.SpinUntil(() => terminal.Lines.Count == 2, 10_000));
        Assert.Equal(["one", "two"], terminal.Lines);
    }

    public void Dispose() => Console.SetOut(_usual);

    private sealed class StandingTerminal : StringWriter
    {
        public ConcurrentQueue<string> Lines { get; } = [];

        public ManualResetEventSlim GoesOn { get; } = new();

        public override void WriteLine(string? value)
        {
            // Blocks its caller, so Say would hang the test if it wrote on the same thread.
            GoesOn.Wait();
            Lines.Enqueue(value!);
        }
    }
}
