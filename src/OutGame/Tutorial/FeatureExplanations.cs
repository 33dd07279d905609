/*
 * Waits until the player is on a screen with something untold, shows its pages and saves that they
 * were told. Watch takes one due entry of the table after the other, while the public Show brings
 * up a screen's pages at any time and leaves out what would follow them.
 */
using Orvel.Engine;
using Orvel.Game;
using Flag = Orvel.Game.Tutorial.DIALOG_FLAG;

namespace Orvel.OutGame;

/// <summary>Explains each feature once, when its screen is first seen. A further one is a line here.</summary>
public static class FeatureExplanations
{
    /// <summary>
    /// Order counts where a screen stands twice, as both searches take the first match: on the
    /// story list CHALLENGE_LEVEL comes before TRIAL_GUIDE when both are due.
    /// </summary>
    private static readonly FeatureExplanation[] All =
    [
        new(typeof(OutGame_FormationUI), Flag.FORMATION, ["01", "02"]),
        new(typeof(OutGame_QuestArea), Flag.QUEST, ["03", "04"], Then: ClubSelectSequencer.PlayAsync),
        new(typeof(OutGame_QuestList_Story), Flag.CHALLENGE_LEVEL, ["06"], Quest: 11000790),
        new(typeof(OutGame_QuestList_Story), Flag.TRIAL_GUIDE, ["induction_01"], Quest: 11000080),
        new(typeof(OutGame_MatchTop), Flag.FIGHT_TOP, ["07", "08", "09"]),
        new(typeof(OutGame_BuildUpUI), Flag.BUILDUP, ["10", "11", "12", "13", "14"]),
        new(typeof(OutGame_RelicLabo), Flag.LABO_TOP, ["lab_01"]),
        new(typeof(OutGame_TrialOrvelPresenter), Flag.TRIAL_ORVEL, ["trial_01", "trial_02", "trial_03", "trial_04"]),
        new(typeof(QuestListCoopPresenter), Flag.COOP_BATTLE, ["cooperative_01", "cooperative_02", "cooperative_03", "cooperative_04", "cooperative_05"]),
        new(typeof(OutGame_QuestList_Daily), Flag.DAILY_QUEST, ["daily_01"]),
    ];

    /// <summary>Explains a screen once more, for its button with the question mark.</summary>
    public static void Show<T>() where T : ScreenBase => Show(All.First(static x => x.Screen == typeof(T)), isKnown: true).Forget(Manager_MenuAndDialog.Instance);

    /// <summary>Looks at whatever the player opens, until all has been explained.</summary>
    internal static async Task Watch(CancellationToken end)
    {
        while (Tutorial.Instance.DialogFlags != Flag.ALL)
        {
            await Delay.Until(static () => MenuController.Instance.IsFree && FindDue() != null, end);
            // Searched anew, because the wait only tells that something is due, not what.
            var explanation = FindDue()!;
            await Show(explanation, isKnown: false);
            await (explanation.Then?.Invoke() ?? Task.CompletedTask);
        }
    }

    /// <summary>
    /// Compares the exact type, so a screen derived from a listed one finds nothing.
    /// </summary>
    private static FeatureExplanation? FindDue() =>
        MenuController.Instance.TopScreen is { } top ? Array.Find(All, x => x.Screen == top.GetType() && x.IsDue) : null;

    private static async Task Show(FeatureExplanation explanation, bool isKnown)
    {
        // Saved before the dialog opens: whoever leaves the game while reading is not shown it
        // again by Watch.
        Tutorial.Instance.DialogFlags |= explanation.Flag;
        Tutorial.Instance.Save();
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_TutorialCommon>(x => x.SetData(explanation.Pages, isKnown));
    }
}
