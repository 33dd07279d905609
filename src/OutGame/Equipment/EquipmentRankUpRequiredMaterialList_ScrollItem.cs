/*
 * Fills a row with the icon and name of an item and the number held against the number needed.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a grade costs, and how much of it the player has.</summary>
public sealed class EquipmentRankUpRequiredMaterialList_ScrollItem : Row<BuildUpMaterial>
{
    private const int MAX_HAD_VIEW = 999_999_999;

    private Icon_Item itemIcon = null!;
    private Label itemNameText = null!;
    private Label itemNumText = null!;

    protected override void Show(BuildUpMaterial material)
    {
        if (MasterDataStore.Instance.GetItemData(material.itemID) is not { } item)
            return;
        itemIcon.SetData(item);
        itemNameText.Text = item.name;
        var held = material.Held;
        // Overflow is tested first, so a number above the cap gets neither blue nor red. Only the
        // held part is coloured: in "1,500/2,000" the 2,000 keeps the label's own colour.
        var color = held > MAX_HAD_VIEW ? DefineFontColor.ORVEL_OVERFLOW : material.IsOwned ? DefineFontColor.ORVEL_BLUE : DefineFontColor.ORVEL_RED;
        itemNumText.Text = $"{DefineTexts.ToRichTextFormat_FontColor($"{Math.Min(held, MAX_HAD_VIEW):N0}", color.Color)}/{material.count:N0}";
    }
}
