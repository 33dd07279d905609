/*
 * Checks that something busy or unwilling refuses approval, and that the scopes which make it busy
 * give back what they took. A scope raises RunCount, and for the button variant also the counters
 * of the touch guard; disposing lowers them once. A scope that is never disposed is caught by its
 * finalizer and settled with the next frame.
 */
using System.Runtime.CompilerServices;
using Orvel.Engine;

namespace Orvel.Game.Tests;

public class ApprovableTests : GameTest
{
    [Fact]
    public void Whoever_is_busy_or_unwilling_does_not_approve()
    {
        var screen = new Screen();
        // IsApproval may be called on null, and nobody there to refuse counts as approval.
        Assert.True(screen.IsApproval() && ((IApprover?)null).IsApproval());
        using (screen.OpenUnApprovalScope())
            Assert.False(screen.IsApproval());
        Assert.True(screen.IsApproval());
        screen.IsWilling = false;
        // Being unwilling is told by Predicate alone, so asking only for the count still approves.
        Assert.Equal((false, true), (screen.IsApproval(), screen.IsApproval(ApprovableType.Count)));
    }

    [Fact]
    public void A_scope_gives_back_once_what_it_has_taken()
    {
        var (screen, touches) = (new Screen(), new SceneObject("touches").Add<TouchGuardManager>());
        var scope = screen.OpenUnApprovalButtonOffScope();
        Assert.Equal((1, 1, 1), (screen.RunCount, touches.CoverCount, touches.ButtonFlagCount));
        scope.Dispose();
        scope.Dispose();
        Assert.Equal((0, 0, 0), (screen.RunCount, touches.CoverCount, touches.ButtonFlagCount));
    }

    [Fact]
    public void A_forgotten_scope_lets_go_on_the_main_thread()
    {
        var screen = new Screen();
        Forget(screen);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The finalizer runs on another thread and must not touch the count itself; it is lowered
        // when the main thread advances a frame.
        Assert.Equal(1, screen.RunCount);
        FrameLoop.Advance();
        Assert.Equal(0, screen.RunCount);
    }

    /// <summary>
    /// Kept out of line so that no reference to the scope lingers in the caller's frame, which
    /// could keep it alive through the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Forget(Screen screen) => _ = screen.OpenUnApprovalScope();

    private sealed class Screen : ICountApprover, IPredicateApprover
    {
        public int RunCount { get; set; }

        public bool IsWilling { get; set; } = true;

        public bool Predicate() => IsWilling;
    }
}
