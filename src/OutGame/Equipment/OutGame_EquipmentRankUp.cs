/*
 * Lists all equipment, marks what is worn or ready to rise, and opens a dialog for the tapped
 * piece. Init wires the list and starts Open, which loads the assets and hands the pieces to the
 * sort control, whose callback draws the list. After a rise, RankUp takes the pieces anew and
 * draws them with the current choice.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.OutGame.ItemIcon;
using SortFilterData = Orvel.OutGame.SortFilterControl_FormationEquipment.SortFilterData;

namespace Orvel.OutGame;

/// <summary>All equipment. A tap leads to the next grade, a long one tells about the piece.</summary>
[Screen(DefineOutGameUI.EQUIPMENT_RANK_UP, IsCurtained = true)]
public sealed class OutGame_EquipmentRankUp : Menubase, ICountApprover, IPredicateApprover
{
    private EquipItemSelectListScrollView scrollView = null!;
    private SortFilterControl_FormationEquipment sortFilterControl = null!;

    private ItemIconData[] m_equipsDataList = [];

    public int RunCount { get; set; }

    public bool Predicate() => !MenuController.Instance.HeaderFooterLock;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = InitMenuData.PlainBackground,
            m_FooterHeaderEventApproval = () => this.IsApproval(),
        });
        scrollView.Init(icon => this.RunAlone(() => RankUp(icon.DATA!)), ItemDetail.Open);
        base.Init();
        Open().Forget(this);
    }

    /// <summary>The curtain opens whatever happens.</summary>
    private async Task Open()
    {
        try
        {
            UpdateData();
            // Awaited before the sort control gets its callback, so the list is not drawn ahead of
            // its assets.
            await ItemIconData.AssetLoads(m_equipsDataList, ItemIconData.AssetLoadMode.TEMPLATE_EQUIPMENT_ALL);
            sortFilterControl.SetCategory(default);
            // A new choice starts at the top, since the old position means nothing in another
            // order.
            sortFilterControl.Init(this, m_equipsDataList, choice => UpdateScrollView(choice, top: 0));
        }
        finally { MenuController.InstanceOrNone?.EndLoading(this); }
    }

    /// <summary>
    /// This array is a snapshot; the list shows a rise only after it has been taken again.
    /// </summary>
    private void UpdateData() => m_equipsDataList = [.. EquipDataCalculator.GetCurrentEquipIconDataAll().Values];

    private void UpdateScrollView(SortFilterData choice, float top)
    {
        // Both sets are fetched at every redraw, because a rise can change which pieces are ready.
        var (worn, ready) = (PlayerFormation.GetAssignedEquipmentIds(), PlayerEquipment.GetRankUpReadyIds());
        scrollView.Look = new(
            x => worn.Contains(x.userItemID) ? ItemIconData.EquipStatus.Using : ItemIconData.EquipStatus.None,
            Selected: 0, choice.GetViewMode(), x => ready.Contains(x.userItemID));
        scrollView.SetData(choice.SortFilter(m_equipsDataList, SortFilterData.HighestRankLast), top).Forget(this);
    }

    private async Task RankUp(ItemIconData piece)
    {
        if (piece.IsLevelMax)
            await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_EquipmentRankUpConfirmForMaxRank>(dialog => dialog.SetData(piece));
        else if (await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_EquipmentRankUpConfirm>(dialog => dialog.SetData(piece)) is { HasRankedUp: true })
        {
            // The snapshot comes first, as UpdateScrollView draws from it; TopIndex then keeps the
            // player's place. A dialog closed without a rise leaves the list alone.
            UpdateData();
            UpdateScrollView(sortFilterControl.CurrentSortFilterData, scrollView.TopIndex);
        }
    }
}
