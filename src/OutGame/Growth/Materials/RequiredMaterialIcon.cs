/*
 * Fills an icon with the held and the needed number of one item, and opens that item's detail on a
 * tap. SetData has to come first, because OnTap uses the ID it stores.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>An item that a growth step costs: how many the player has, and how many it takes.</summary>
public sealed class RequiredMaterialIcon : Component
{
    private const int MAX_VIEW = 999_999;

    private Icon_Item icon = null!;
    private Label currentItemValueText = null!;
    private Label needItemTitleText = null!;
    private Label needItemValueText = null!;
    private int _itemID;

    public void SetData(BuildUpMaterial material)
    {
        _itemID = material.itemID;
        // Without master data the picture stays as it was; the numbers are still written.
        if (MasterDataStore.Instance.GetItemData(_itemID) is { } item)
            icon.SetData(item);
        var held = material.Held;
        currentItemValueText.Text = $"{Math.Min(held, MAX_VIEW):N0}";
        // Only the text is capped: 1,200,000 held reads 999,999, in the overflow colour.
        currentItemValueText.Color = (held > MAX_VIEW ? DefineFontColor.ORVEL_OVERFLOW : DefineFontColor.ORVEL_WHITE).Color;
        needItemValueText.Text = $"{material.count:N0}";
        needItemTitleText.Color = needItemValueText.Color = (!material.IsOwned ? DefineFontColor.ORVEL_RED : DefineFontColor.ORVEL_WHITE).Color;
    }

    public void OnTap() => ItemDetail.Open(DefineEtc.ITEM_CATEGORY.ITEM, _itemID);
}
