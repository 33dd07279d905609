/*
 * Fetches the presents, lists them, and accepts one or all after a dialog has asked. A tap on a
 * row goes through Choose and Receive, the button through ReceiveAll, and both end in Accept. A
 * present's time can run out meanwhile, so it is checked before the question and again before
 * sending. Accept and TellOver both fetch again, so the list follows the server.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>All that has been sent to the player, the newest first.</summary>
[Screen(DefineOutGameUI.PRESENT_BOX, IsCurtained = true)]
public sealed class OutGame_PresentBoxUI : Menubase
{
    private PresentBoxScrollView scrollView = null!;
    private ExtendsButton receiveAllButton = null!;

    public void OnClick_PresentReceiveAll()
    {
        if (!CanNotAction)
            ReceiveAll().Forget(this);
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        Open().Forget(this);
    }

    private async Task Open()
    {
        await Fetch();
        // Comes after the first fetch, so that loading doesn't end on an empty list.
        MenuController.Instance.EndLoading(this);
    }

    private async Task Fetch()
    {
        var presents = await DefineNetwork.GetPresentsAsync();
        receiveAllButton.IsInteractable = presents.Count > 0;
        // Presents of the same second are ordered by id, which keeps their places steady between
        // fetches. TopIndex keeps the player's place in the list.
        await scrollView.SetData(presents.OrderByDescending(static present => present.present_time).ThenBy(static present => present.id), Choose, scrollView.TopIndex);
    }

    private void Choose(PlayerPresent present)
    {
        if (!CanNotAction)
            Receive(present).Forget(this);
    }

    private async Task Receive(PlayerPresent present)
    {
        if (present.IsOver)
        {
            await TellOver();
            return;
        }
        var screens = Manager_MenuAndDialog.Instance;
        // A present that mixes titles with other things opens the general dialog. One without
        // items passes All and opens the title dialog.
        Dialog_Question? answer = present.items.All(static item => item.category_id == (int)ITEM_CATEGORY.TITLE)
            ? await screens.ShowDialog<Dialog_ReceivePlayerTitle>(dialog => dialog.SetData(present))
            : await screens.ShowDialog<Dialog_ReceivePresent>(dialog => dialog.SetData(present));
        if (answer is { IsAgreed: true })
            await Accept([present]);
    }

    private async Task ReceiveAll()
    {
        PlayerPresent[] presents = [.. scrollView.Records.Where(static present => !present.IsOver)];
        if (presents.Length == 0)
        {
            await TellOver();
            return;
        }
        var dialog = await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_ReceivePresentAll>(dialog =>
            dialog.SetData(presents.SelectMany(static present => present.items).Select(ItemIcon.ItemIconData.OfReward)));
        if (dialog is { IsAgreed: true })
            await Accept(presents);
    }

    /// <summary>Presents whose time is over stay behind.</summary>
    private async Task Accept(IEnumerable<PlayerPresent> presents)
    {
        // Checked anew, as time passes while the dialog is open: of three presents with one over
        // by now, two ids are sent.
        var received = await DefineNetwork.AcceptPresentsAsync(presents.Where(static present => !present.IsOver).Select(static present => present.id));
        if (received.Count == 0)
        {
            await TellOver();
            return;
        }
        ReceivedItems.Ring(received.SelectMany(static present => present.items).Select(static item => item.master_id));
        // Renews the list before the characters are presented, so it is up to date when they are
        // through.
        await Fetch();
        await ReceivedCharacters.Present([.. received.SelectMany(static present => present.items)], isSkippable: true);
    }

    /// <summary>The time of all that the player wanted has run out since the list was fetched.</summary>
    private async Task TellOver()
    {
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_PRESENT_BOX_EXPIRED);
        await Fetch();
    }
}
