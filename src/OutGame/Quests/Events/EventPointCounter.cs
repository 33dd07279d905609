/*
 * Shows the points in an event, the next reward and how far away it is, and collects the rewards
 * that are due. Nothing but _event is kept: Rewards, NotReceived and Waiting are filters, each
 * built on the one before and worked out anew at every use. Receive requests all that wait,
 * redraws through SetData and then shows them. An event must have been set before either button
 * handler runs, as both rely on _event.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>The player's points in an event, and the rewards that they bring.</summary>
public sealed class EventPointCounter : Component
{
    private Label total = null!;
    private Label missing = null!;
    private Icon_Reward next = null!;
    private Button receiveButton = null!;

    private _SD_EventMaster? _event;

    private int Points => PlayerDataStore.DataStore.Items.Count(_event!.event_point_id, 0);

    /// <summary>In the order in which they are reached.</summary>
    private IEnumerable<_SD_EventCumulativeRewardMaster> Rewards =>
        (MasterDataStore.Instance.GetEventCumulativeRewardData_FromEventID(_event!.ID) ?? []).Where(static reward => reward.item_category != (int)ITEM_CATEGORY.TROPHY);

    /// <summary>
    /// A reward without an entry in the status yields false and so counts as not received.
    /// </summary>
    private IEnumerable<_SD_EventCumulativeRewardMaster> NotReceived =>
        Rewards.Where(static reward => !PlayerDataStore.DataStore.EventCumulativeRewardStatus.GetValueOrDefault(reward.ID));

    private IEnumerable<_SD_EventCumulativeRewardMaster> Waiting => NotReceived.Where(reward => reward.required_point <= Points);

    /// <param name="held">None for an event without points.</param>
    public void SetData(_SD_EventMaster? held)
    {
        _event = held;
        Object.IsOn = held != null;
        if (held == null)
            return;
        total.Text = $"{Points:N0}";
        var reward = NotReceived.FirstOrDefault();
        next.Object.IsOn = reward != null;
        // With no reward left, null <= Points is false and the button is off. For a reward at 300
        // points, 250 leave it off and tell that 50 are missing; 300 turn it on.
        receiveButton.IsInteractable = reward?.required_point <= Points;
        missing.Text = reward == null ? "ごほうびは、\nぜんぶ受けとりました。"
            : receiveButton.IsInteractable ? "ごほうびが、待っています！"
            : $"つぎのごほうびまで {reward.required_point - Points:N0}";
        if (reward != null)
            next.SetData(new(reward.item_id, (ITEM_CATEGORY)reward.item_category, reward.item_num));
    }

    public void OnReceive() => Receive().Forget(this);

    public void OnShowRewards()
    {
        if (this.Above<Menubase>() is { CanNotAction: false })
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_EventRewardList>(dialog => dialog.SetData(Rewards));
    }

    private async Task Receive()
    {
        var screens = Manager_MenuAndDialog.Instance;
        // The event can end while the screen is open, so the time is checked again before the
        // request.
        if (!MasterTables.IsEventNotClosed(_event!, ServerClock.Instance.GetNowUnixSeconds()))
        {
            await screens.ShowDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_OUT_OF_ACCEPTABLE_PERIOD);
            return;
        }
        // Copied to an array because Waiting is lazy. Read again after the request, it could leave
        // out the very rewards that the dialog is to show, once they are marked as received.
        _SD_EventCumulativeRewardMaster[] rewards = [.. Waiting];
        if (rewards.Length == 0)
            return;
        var items = (await DefineNetwork.GetEventRewardAsync(rewards.Select(static reward => reward.ID))).items ?? [];
        // Redrawn before the dialog opens, so that the counter doesn't wait for the player to
        // close it.
        SetData(_event);
        await screens.ShowDialog<Dialog_CommonReceiveReward>(dialog => dialog.SetData(
            [.. rewards.Select(static reward => ItemIcon.ItemIconData.OfReward(reward.item_category, reward.item_id, reward.item_num))], "ごほうびを受けとりました！"));
        // Works on the items in the server's answer, while the dialog above lists what the masters
        // promise.
        await ReceivedCharacters.Announce(DefineNetwork.CompileItems(items));
    }
}
