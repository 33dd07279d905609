/*
 * Lets the player pick unworn pieces one by one or by rarity, and sells them. Taps change
 * _selected, and ShowSelection brings the sum, the buttons and the marks in line with it. A
 * completed sale goes through ShowSold, which reloads the pieces and empties the selection by
 * UpdateScrollSetData before it shows the proceeds. When a sale is refused or fails, Sell returns
 * false and touches neither the list nor the selection.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>The player chooses equipment to sell; what somebody wears stays.</summary>
[Screen(DefineOutGameUI.EQUIPMENT_SELL, IsCurtained = true)]
public sealed class OutGame_EquipmentSell : Menubase, ICountApprover, IPredicateApprover
{
    private const int VIEW_MAX = 999_999, CONST_SELECTABLE_MAX_NUM = 99;

    /// <summary>
    /// Keyed by userItemID. The scroll view is handed this same dictionary, so it is changed in
    /// place and not replaced.
    /// </summary>
    private readonly Dictionary<long, ItemIconData> _selected = [];

    private ItemListScrollView_MultiSelection scrollView = null!;
    private Label earnEnergyText = null!;
    private Button sellButton = null!;
    private Button sellBatchButton = null!;

    /// <summary>
    /// What was worn at the last reload; such pieces can neither be tapped into the selection nor
    /// offered in a batch.
    /// </summary>
    private HashSet<long> assignedEquipUserIdHash = [];
    private ItemIconData[] _pieces = [];

    public int RunCount { get; set; }

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public bool Predicate() => !MenuController.Instance.HeaderFooterLock;

    public override void Init()
    {
        base.Init();
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = InitMenuData.PlainBackground,
            m_FooterHeaderEventApproval = () => this.IsApproval(),
        });
        Open().Forget(this);
    }

    /// <summary>
    /// The selection is copied because the reload after the sale clears _selected before the
    /// proceeds are added up from these pieces.
    /// </summary>
    public void OnClickSell() => this.RunAlone(() => Sell([.. _selected.Values]));

    /// <summary>Only what the player may miss is shown once more.</summary>
    public void OnClickSellBatch() => this.RunAlone(async () =>
    {
        var free = _pieces.Where(x => !assignedEquipUserIdHash.Contains(x.userItemID));
        if (await Screens.ShowDialog<Dialog_EquipmentSellConfirmBatch>(dialog => dialog.SetData([.. free])) is not { IsAgreed: true, Selected: var chosen })
            return;
        // Sell goes through the confirm dialog, which sends the request itself; the other branch
        // has to send it and show the proceeds on its own.
        if (Dialog_EquipmentSellConfirm.Cautions(chosen).Any())
            await Sell(chosen);
        else if (await Dialog_EquipmentSellConfirm.Sell(chosen))
            await ShowSold(chosen);
    });

    /// <summary>What can be sold comes first, by kind.</summary>
    public static IEnumerable<ItemIconData> InSaleOrder(IEnumerable<ItemIconData> pieces, IReadOnlySet<long> assigned) =>
        pieces.OrderBy(x => (assigned.Contains(x.userItemID), x.equipCategory, x.equipType, x.masterID, x.userItemID));

    /// <summary>The curtain opens whatever happens.</summary>
    private async Task Open()
    {
        try { await UpdateScrollSetData(); }
        finally { MenuController.InstanceOrNone?.EndLoading(this); }
    }

    private async Task UpdateScrollSetData()
    {
        // Must come before the ordering, which puts worn pieces last by this set. The sort key
        // ends in userItemID, so pieces of the same kind keep a fixed order.
        assignedEquipUserIdHash = PlayerFormation.GetAssignedEquipmentIds();
        _pieces = [.. InSaleOrder(EquipDataCalculator.GetCurrentEquipIconDataAll().Values, assignedEquipUserIdHash)];
        // Cleared on every reload, since sold pieces must not stay chosen.
        _selected.Clear();
        ShowSelection();
        await ItemIconData.AssetLoads(_pieces, ItemIconData.AssetLoadMode.TEMPLATE_EQUIPMENT_ALL);
        scrollView.Init(assignedEquipUserIdHash, _selected, OnIconClicked, ItemDetail.Open);
        // Passing the present top index keeps the player's place in the list after a sale.
        scrollView.SetData(_pieces, scrollView.TopIndex).Forget(this);
    }

    private void OnIconClicked(ItemIcon icon)
    {
        if (!this.IsApproval() || icon.DATA is not { } piece || assignedEquipUserIdHash.Contains(piece.userItemID))
            return;
        // Remove returns false for a piece that was not chosen, so one tap adds it and the next
        // takes it away.
        if (!_selected.Remove(piece.userItemID))
            _selected[piece.userItemID] = piece;
        ShowSelection();
        // The 99th piece offers the sale at once, without a tap on the sell button.
        if (_selected.Count >= CONST_SELECTABLE_MAX_NUM)
            this.RunAlone(() => SellFull(piece));
    }

    private void ShowSelection()
    {
        var value = _selected.Values.Sum(static x => x.CellCost);
        // Only the display is capped: a value of 1,250,000 reads 999,999 in the overflow colour.
        earnEnergyText.Text = $"{Math.Min(value, VIEW_MAX):N0}";
        earnEnergyText.Color = (value > VIEW_MAX ? DefineFontColor.ORVEL_OVERFLOW : DefineFontColor.ORVEL_WHITE).Color;
        sellButton.IsInteractable = _selected.Count > 0;
        sellBatchButton.IsInteractable = _pieces.Length > 0;
        scrollView.MoveSelectedEffect();
    }

    /// <summary>More cannot be sold at once; who does not want to, chooses one less.</summary>
    private async Task SellFull(ItemIconData last)
    {
        if (await Sell([.. _selected.Values]))
            return;
        // Giving back the last piece leaves 98 chosen, so the player can go on tapping and reach
        // the limit again.
        _selected.Remove(last.userItemID);
        ShowSelection();
    }

    private async Task<bool> Sell(IReadOnlyList<ItemIconData> pieces)
    {
        if (await Screens.ShowDialog<Dialog_EquipmentSellConfirm>(dialog => dialog.SetData(pieces)) is not { IsSold: true })
            return false;
        await ShowSold(pieces);
        return true;
    }

    private async Task ShowSold(IReadOnlyList<ItemIconData> pieces)
    {
        // Reloading first means that the sold pieces have left the data before the result appears.
        await UpdateScrollSetData();
        await Screens.ShowDialog<Dialog_EquipmentSellResult>(dialog => dialog.SetData(pieces.Sum(static x => x.CellCost)));
    }
}
