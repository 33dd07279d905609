using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a treasure box of the trial has brought, or what may lie in it.</summary>
[Screen(DefineOutGameUI.DIALOG_TRIAL_ORVEL_REWARDS)]
public sealed class Dialog_TrialOrvelRewards : Dialog_OneButton
{
    private Label footerText = null!;
    private ReceiveItemListView scrollView = null!;
    private TrialOrvelTreasureBox _chest = null!;

    /// <param name="grade">Of the box from which it comes.</param>
    public void SetData(IEnumerable<ItemIcon.ItemIconData> rewards, int grade, string footer = "")
    {
        _chest.Show(grade, isOpen: true);
        footerText.Text = footer;
        scrollView.SetData(rewards).Forget(this);
    }
}
