/*
 * Shows a piece that can rise no further, with its status, kind and abilities but no costs.
 * OutGame_EquipmentRankUp opens it in place of the rank-up dialog, which works out a grade above
 * the present one.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A piece of equipment that has reached the highest grade.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIPMENT_RANK_UP_CONFIRM_FOR_MAX_RANK)]
public sealed class Dialog_EquipmentRankUpConfirmForMaxRank : Dialog_OneButton
{
    private readonly List<EffectUnlockListItem> effectUnlockListItems = [];

    private ItemIcon equipIcon = null!;
    private Image categryIcon = null!;
    private Label nameText = null!;
    private Status_Base<Label> statusTexts = new();

    public void SetData(ItemIcon.ItemIconData piece)
    {
        equipIcon.SetData(piece);
        nameText.Text = piece.itemName ?? "";
        // Each label gets its value with a plus and separators, so 1200 reads "+1,200".
        statusTexts.DataAction(((IBaseStatus)piece).Status, static (label, value) => label.Text = $"+{value:N0}");
        Dialog_EquipmentRankUpConfirm.ShowCategory(categryIcon, piece).Forget(this);
        foreach (var (slot, row) in effectUnlockListItems.Index())
            row.SetData(piece, slot);
    }
}
