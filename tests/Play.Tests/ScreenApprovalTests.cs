/*
 * Tests that a screen opens one dialog at a time, and that the back key does no harm around an
 * answered question. The tests of approval go through Play, which hands them a new BusyScreen as
 * the approver. The tests of the back key use the menu manager that ScreenHere gives them.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests;

public class ScreenApprovalTests
{
    [Fact]
    public void Whoever_opens_a_dialog_is_busy_until_it_is_there() => Play(async screen =>
    {
        Assert.True(screen.TryCreateDialogByApproval<DialogCommon>(out var dialog));
        // The first dialog has not been awaited yet, so its approval is still taken and a second
        // request is refused.
        Assert.False(screen.TryCreateDialogByApproval<DialogCommon>(out _));
        Assert.True((await dialog)!.Object.IsActive);
        Assert.True(screen.IsApproval());
        Assert.Equal((0, 0), (TouchGuardManager.Instance.CoverCount, TouchGuardManager.Instance.ButtonFlagCount));
    });

    [Fact]
    public void The_player_decides_whether_a_failed_one_is_tried_again() => Play(async screen =>
    {
        Assert.True(screen.TryCreateDialogByApproval<MissingDialog>(out var dialog));
        // The first attempt fails because the screen is missing, もう一度 fails in the same way, and
        // やめる ends it with null instead of a dialog.
        await GameHere.Run("tap もう一度", "sleep 1", "tap やめる");
        Assert.Null(await dialog);
        Assert.True(screen.IsApproval());
    });

    [Fact]
    public void An_answer_holds_whatever_the_back_key_does_after_it() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        var answer = screens.Ask("しつもん", "すすみますか？", "やめる", "すすむ");
        await GameHere.Run("tap すすむ", "key Back", "gone DialogCommon");
        Assert.Equal(1, await answer);
    });

    /// <summary>For a moment neither the one nor the other is there.</summary>
    [Fact]
    public void No_back_key_falls_between_a_dialog_and_the_menu_that_it_leads_to() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        var faults = new List<int>();
        // The gap is short and its place is not fixed, so the second press comes 8 to 15 frames
        // after the first, with one round for each distance.
        for (var frames = 8; frames < 16; frames++)
        {
            // Not awaited, because the question stays open until the keys below have answered it.
            GoOn().Forget(screens);
            await GameHere.Run("wait すすむ", "sleep 1");
            KeySource.Press(Key.Back);
            await Delay.Frames(frames);
            KeySource.Press(Key.Back);
            await GameHere.Run("wait Menu_PlayerTitle", "sleep 1", "key Back", "sleep 1");
            // One back key leads from the title menu to the home screen, unless an earlier press
            // has already upset the order of the menus.
            if (MenuController.Instance.TopScreen is not OutGame_Home)
                faults.Add(frames);
            await GameHere.Run("until Menu_Home/Button_quest 20", "key Back", "sleep 1", "again");
        }
        Assert.Empty(faults);

        async Task GoOn()
        {
            await screens.Ask("しつもん", "すすみますか？", "すすむ");
            screens.CreateMenu<Menu_PlayerTitle>();
        }
    });

    private static void Play(Func<BusyScreen, Task> steps) => ScreenHere.Play(static _ => { }, _ => steps(new BusyScreen()));

    [Screen("Common/Dialog_ThatIsMissing")]
    private sealed class MissingDialog : Dialogbase;

    private sealed class BusyScreen : ICountApprover
    {
        public int RunCount { get; set; }
    }
}
