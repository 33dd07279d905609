/*
 * Checks the order of calls around tasks and scopes when something fails, is closed twice or is
 * cancelled. The tasks are made already failed or are completed by hand, so the outcome does not
 * hang on timing.
 */
namespace Orvel.Game.Tests;

public class TaskExpansionTests : GameTest
{
    [Fact]
    public async Task An_end_call_comes_after_a_failure_too_and_both_failures_are_told()
    {
        var failing = Task.FromException(new InvalidOperationException("task"));
        var calls = 0;
        Assert.Equal("task", (await Assert.ThrowsAsync<InvalidOperationException>(() => failing.AddEndCall(() => calls++))).Message);
        // AddEndCall has counted one call by now; AddSafeEndCall leaves its call out after a
        // failure, so the count stays at 1.
        await Assert.ThrowsAsync<InvalidOperationException>(() => failing.AddSafeEndCall(() => calls++));
        Assert.Equal(1, calls);

        var both = await Assert.ThrowsAsync<AggregateException>(() => failing.AddEndCall(() => throw new FormatException("call")));
        Assert.Equal(["task", "call"], both.InnerExceptions.Select(x => x.Message));
    }

    [Fact]
    public void A_scope_is_closed_once_and_only_if_it_could_be_opened()
    {
        var calls = "";
        // The scope is disposed by hand and again by using, yet "close " may appear once.
        using (var scope = new MethodsScope(() => calls += "open ", () => calls += "close "))
            scope.Dispose();
        Assert.Throws<FormatException>(() => new MethodsScope(static () => throw new FormatException(), () => calls += "late"));
        Assert.Equal("open close ", calls);
    }

    [Fact]
    public void A_cancelled_token_leaves_out_the_call_but_not_the_wait()
    {
        var source = new TaskCompletionSource<int>();
        using var cancelling = new CancellationTokenSource();
        var calls = 0;
        // Cancelling drops the call, but the returned task still waits for the source and hands on
        // its result, 3.
        var task = source.Task.AddSafeEndCall(_ => calls++, cancelling.Token);
        cancelling.Cancel();
        Assert.False(task.IsCompleted);
        source.SetResult(3);
        Assert.Equal((3, 0), (Run(task), calls));
    }
}
