/*
 * Builds a menu whose list holds a record for each item, piece of equipment and title of the
 * master tables, with handlers that open dialogs and other menus for the gallery tests. Init gives
 * the list its handlers and then the sorting control a callback; a choice made there sorts and
 * filters the records and hands them to the list. The other handlers are independent of each other
 * and mostly go through the shared menu manager. Taps on list entries and on the count button
 * share one counter, whose label shows that touches arrive.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Gallery;

/// <summary>Every kind of icon in a long list, and buttons that open dialogs.</summary>
[Screen("Gallery/Menu_Gallery")]
public sealed class GalleryMenu : Menubase
{
    private SortFilterControl_Equipment _sorting = null!;
    private ItemListScrollView _list = null!;
    private Label _taps = null!;
    private int _count;

    public void OnMessage() => Manager_MenuAndDialog.Instance.DummyDialog("お知らせ", "これは お知らせです。");

    /// <summary>
    /// The dialog gets its answers as an array and calls back with the one chosen, which a second
    /// dialog then shows as it came.
    /// </summary>
    public void OnQuestion() => Manager_MenuAndDialog.Instance.CreateDialog<DialogCommon>(static dialog =>
        dialog.SetDialogData(static answer => Manager_MenuAndDialog.Instance.DummyDialog("こたえ", $"{answer}"), 0, "しつもん", "オルヴェルを つみますか？", ["いいえ", "はい"]));

    public void OnParties() => Manager_MenuAndDialog.Instance.CreateMenu<PartiesMenu>();

    public void OnQuit() => MenuController.Instance.DialogAskQuitApp(null);

    public void OnOthers() => Manager_MenuAndDialog.Instance.CreateMenu<CurtainedMenu>();

    /// <summary>Fails as a request does under a touch cover and a lock of all buttons.</summary>
    public async Task OnError()
    {
        // Both scopes last until the awaited dialog is done and are then released in reverse
        // order. The dialog's own buttons must therefore work while the cover and the lock are
        // held.
        using var guard = new TouchGuardScope(touchCover: true, buttonFlag: true);
        using var connecting = new LoadingConnectingScope();
        await DefineNetwork.ExecErrorDialog(500, "通信エラー", "通信環境の良いところで\nもう一度お試しください", isRetry: true, DefineNetwork.DialogType.Common);
    }

    /// <summary>Shows what can be received, one dialog after another.</summary>
    public async Task OnRewards()
    {
        var screens = Manager_MenuAndDialog.Instance;
        // Made into a list once, so that the first dialog can take a slice with a single record
        // and the second one all of them.
        var records = Records().ToList();
        await screens.ShowDialog<Dialog_CommonReceiveReward>(dialog => dialog.SetData(records[..1], "1つ もらいました！"));
        await screens.ShowDialog<Dialog_CommonReceiveReward>(dialog => dialog.SetData(records, "たくさん もらいました！"));
        await screens.ShowDialog<Dialog_ReceiveSoul>(static dialog => dialog.SetData(new Conversion_ForItem((int)DefineEtc.ITEM_CATEGORY.CHARACTER, 10100400, 1, 3, 20)));
        await screens.ShowDialog<Dialog_TitleReceiveReward>(static dialog => dialog.SetData([1, 2], "称号を もらいました！"));
        // Nothing waits for this one: the task ends while the detail view may still be open.
        ItemDetail.Open(DefineEtc.ITEM_CATEGORY.EQUIPMENT, 21110);
    }

    /// <summary>Announces characters of three stars, two and one; the second one is known already.</summary>
    public async Task OnFriends()
    {
        await MissionStaticMethods.PlayCharaGetEffect(new Item((int)DefineEtc.ITEM_CATEGORY.CHARACTER, 10200400, 1));
        await MissionStaticMethods.PlayCharaGetEffect(new Item((int)DefineEtc.ITEM_CATEGORY.CHARACTER, 10100400, 1, to_soul_count: 20));
        await MissionStaticMethods.PlayCharaGetEffect(new Item((int)DefineEtc.ITEM_CATEGORY.CHARACTER, 10600100, 1));
    }

    public void OnCount() => _taps.Text = $"{++_count}";

    /// <summary>There is nothing below, as at home.</summary>
    public override void BackKey() => OnQuit();

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.HOME,
            m_BackGroundData = new(DefinePaths.MENU_BACKGROUND_PATH(1), IsFourSlice: true, IsSprite: true, ".png"),
        });
        _list.Init(_ => OnCount(), static _ => Notice.Show("長押し"));
        // The records are built anew for each choice, so no filtering works on the leftovers of
        // the one before.
        _sorting.Init(null, [.. Records()], choice => _list.SetData(choice.SortFilter(Records())).Forget(this));
    }

    /// <summary>
    /// Runs lazily and starts over with each enumeration. Items come first, then equipment, then
    /// titles. Counts differ by rarity to fill the icons with numbers of several lengths: rarity 3
    /// gives 1234 * 3 = 3702, while equipment and titles count 1.
    /// </summary>
    private static IEnumerable<ItemIcon.ItemIconData> Records()
    {
        var masters = MasterDataStore.Instance;
        foreach (var item in masters.Table<_SD_ItemMaster>().ToArray())
            yield return Record(x => x.SetItemData(item), 1234 * item.rarity);
        foreach (var piece in masters.Table<_SD_EquipmentMaster>().ToArray())
            yield return Record(x => x.SetItemData(piece), 1);
        foreach (var title in masters.Table<_SD_PlayerBadgeMaster>().ToArray())
            yield return Record(x => x.SetItemData(title), 1);
    }

    private static ItemIcon.ItemIconData Record(Action<ItemIcon.ItemIconData> fill, int count)
    {
        var record = new ItemIcon.ItemIconData { itemnum = count };
        fill(record);
        // Has to follow fill, since before it only the count has been set and masterID is not yet
        // that of the master. The last digit spreads the levels over 1 to 10: 21110 gives 1, an ID
        // ending in 7 gives 8.
        record.itemlevel = record.masterID % 10 + 1;
        return record;
    }
}
