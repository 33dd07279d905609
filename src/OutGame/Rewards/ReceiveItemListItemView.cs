/*
 * Turns a received record into the data that Icon_Reward needs and writes the name and capped
 * count beside it. It serves as a row of ReceiveItemListView and as the large single view of
 * Dialog_CommonReceiveReward.
 */
using Orvel.Game;
using static Orvel.Game.DefineEtc;
using static Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>One received item: its icon, its name and how many. A tap on the icon tells more.</summary>
public sealed class ReceiveItemListItemView : Row<ItemIcon.ItemIconData>
{
    private Icon_Reward icon = null!;
    private ExtendsText textItemNum = null!;
    private ExtendsText textItemName = null!;

    protected override void Show(ItemIcon.ItemIconData record)
    {
        icon.SetData(new Icon_Reward.Data(record.masterID, CategoryOf(record.itemType), record.itemnum));
        // A count of 0 is written as 1 here, while the icon gets the count unchanged.
        var (count, most) = (Math.Max(record.itemnum, 1), ItemIcon.GetItemIconDispMax(record));
        textItemName.Text = record.itemName ?? "";
        textItemNum.Text = DefineTexts.CappedCount(count, most, "x");
    }

    /// <summary>
    /// Any type not named here is looked up as an ordinary item.
    /// </summary>
    private static ITEM_CATEGORY CategoryOf(ItemIconType type) => type switch
    {
        ItemIconType.Equip => ITEM_CATEGORY.EQUIPMENT,
        ItemIconType.PlayerBadge => ITEM_CATEGORY.TITLE,
        ItemIconType.Character => ITEM_CATEGORY.CHARACTER,
        _ => ITEM_CATEGORY.ITEM,
    };
}
