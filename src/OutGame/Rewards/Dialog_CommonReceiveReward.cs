/*
 * Presents received rewards either in a single large view or in a scrolling list, after giving
 * their ids to ReceivedItems.Ring for the orb sound. ReceivedItems.Show opens it for what the
 * server sent.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Shows what the player has just received: one reward large, several as a list.</summary>
[Screen(DefineOutGameUI.DIALOG_COMMON_RECEIVE_REWARD)]
public class Dialog_CommonReceiveReward : Dialog_OneButton
{
    private Label text_dialogTitle = null!;
    private Label text_RewardTitle = null!;
    private ReceiveItemListItemView _singleReward = null!;
    private ReceiveItemListView scrollView = null!;

    public void SetData(IReadOnlyList<ItemIcon.ItemIconData> rewards, string headline, string title = "受けとり")
    {
        (text_dialogTitle.Text, text_RewardTitle.Text) = (title, headline);
        ReceivedItems.Ring(rewards.Select(static x => x.masterID));
        // Exactly one reward uses the large view, so rewards[0] exists there; an empty collection
        // goes to the list.
        var isSingle = rewards.Count == 1;
        _singleReward.Object.IsOn = isSingle;
        scrollView.Object.IsOn = !isSingle;
        if (isSingle)
            _singleReward.SetData(rewards[0]);
        else
            scrollView.SetData(rewards).Forget(this);
    }
}
