using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>The player's equipment, to choose a piece.</summary>
public sealed class EquipItemSelectListScrollView : ItemListScrollView
{
    /// <summary>What the icons tell. Set it before the records.</summary>
    /// <param name="Status">Who wears a piece.</param>
    /// <param name="Selected">The id of the piece with the frame.</param>
    /// <param name="CanRise">Which pieces get the arrow upwards; none where nothing rises.</param>
    public sealed record View(Func<ItemIconData, ItemIconData.EquipStatus> Status, long Selected, EquipStatusViewMode Mode, Func<ItemIconData, bool>? CanRise = null);

    public View? Look { get; set; }

    /// <summary>Another piece gets the frame.</summary>
    public void MoveSelectedEffect(long selected)
    {
        Look = Look! with { Selected = selected };
        foreach (var icon in VisibleIcons)
            Mark(icon);
    }

    protected override void Show(StackItemListScrollItem row, ArraySegment<ItemIconData> records)
    {
        base.Show(row, records);
        foreach (var icon in row.Icons)
            Mark(icon);
    }

    private void Mark(ItemIcon icon)
    {
        var piece = icon.DATA;
        icon.SetSelectingFrame(piece != null && piece.userItemID == Look!.Selected);
        icon.SetIconActiveForPossibleToRankUp(piece != null && Look!.CanRise?.Invoke(piece) == true);
        icon.SetEquipStatus(piece == null ? ItemIconData.EquipStatus.None : Look!.Status(piece));
        if (piece != null)
            icon.SetStatusView(Look!.Mode);
    }
}
