/*
 * Shows one needed item beside the player's stock, and switches to an empty look if the master
 * data doesn't know the item. The row only displays; whether the whole cost can be paid is decided
 * in MaterialFolder.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>An item that a step of growth costs: how many the player has, and how many it takes. Too few are red.</summary>
public sealed class RequiredMaterialIcon : Row<(int Item, int Count)>
{
    private SceneObject rootObject = null!;
    private SceneObject rootObjectNoItem = null!;
    private Icon_Item icon = null!;
    private Label currentItemValueText = null!;
    private Label needItemValueText = null!;

    /// <summary>
    /// The label's own colour, kept at the first showing, before red can overwrite it, so that a
    /// reused row can return to it.
    /// </summary>
    private Color? _color;

    public void OnItem() => ItemDetail.Open(DefineEtc.ITEM_CATEGORY.ITEM, Record.Item);

    protected override void Show((int Item, int Count) needed)
    {
        var master = MasterDataStore.Instance.GetItemData(needed.Item);
        (rootObject.IsOn, rootObjectNoItem.IsOn) = (master != null, master == null);
        if (master == null)
            return;
        icon.SetData(master);
        _color ??= needItemValueText.Color;
        // Only the displayed number is capped. Holding 1,200 with a cap of 999 shows 999, yet a
        // need of 1,000 is not red.
        var held = PlayerDataStore.DataStore.CountOf(needed.Item);
        (currentItemValueText.Text, needItemValueText.Text) = ($"{Math.Min(held, OutGameUserData.Instance.GetMaxDispNum(needed.Item)):N0}", $"{needed.Count:N0}");
        needItemValueText.Color = held < needed.Count ? DefineFontColor.ORVEL_OVERFLOW.Color : _color.Value;
    }
}
