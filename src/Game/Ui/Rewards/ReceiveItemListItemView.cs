/*
 * Fills one row in a list of received items. SetData chooses between two icons: equipment, titles
 * and characters go to the reward icon, and the rest to the item icon, which opens the item's
 * details on a click. ShowCount and SetName then write the texts.
 */
using static Orvel.Game.DefineEtc;
using static Orvel.Game.ItemIcon.ItemIconData;

namespace Orvel.Game;

/// <summary>One received item: its icon, its name and how many.</summary>
public class ReceiveItemListItemView : ScrollViewItemBase
{
    private const int MostShown = 999_999;

    private ItemIcon itemIcon = null!;
    private Icon_Reward itemIconReward = null!;
    private ExtendsText textItemNum = null!;
    private ExtendsText textItemCross = null!;
    private ExtendsText textItemName = null!;

    public void SetData(ItemData row)
    {
        var record = row.itemIconData;
        // Null means an ordinary item. It decides which icon is on, how that icon is filled, and
        // whether the count may be capped.
        ITEM_CATEGORY? reward = record.itemType switch
        {
            ItemIconType.Equip => ITEM_CATEGORY.EQUIPMENT,
            ItemIconType.PlayerBadge => ITEM_CATEGORY.TITLE,
            ItemIconType.Character => ITEM_CATEGORY.CHARACTER,
            _ => null,
        };
        // Both icons are set each time, so a row filled again with another kind of item does not
        // keep the wrong one.
        itemIcon.Object.IsOn = reward == null;
        itemIconReward.Object.IsOn = reward != null;
        if (reward is { } category)
            itemIconReward.SetData(new Icon_Reward.Data(record.masterID, category, row.item_num));
        else
        {
            itemIcon.SetData(record);
            // Assigned rather than added, so filling the row again does not pile up handlers. The
            // id is read from the icon at the click.
            itemIcon.onClick_callback = icon => ItemDetail.Open(ITEM_CATEGORY.ITEM, icon.DATA!.masterID);
        }
        // A count of 999,999 is still shown plainly; 1,000,000 appears as 999,999 in the overflow
        // color. Rewards show their full count.
        ShowCount(row.item_num, isCapped: reward == null && row.item_num > MostShown);
        SetName(record.itemName ?? "");
    }

    public void SetName(string name) => textItemName.Text = name;

    private void ShowCount(int count, bool isCapped)
    {
        var color = isCapped ? DefineFontColor.ORVEL_OVERFLOW.Hex : null;
        textItemCross.Text = Colored("<size=30>x</size>", color);
        // The last 0 of the format keeps a count of zero visible.
        textItemNum.Text = Colored($"{(isCapped ? MostShown : count):#,0}", color);
    }

    private static string Colored(string text, string? color) => color == null ? text : $"<color={color}>{text}</color>";

    public sealed class ItemData(ItemIcon.ItemIconData record)
    {
        public int item_category { get; set; } = (int)ITEM_CATEGORY.ITEM;

        /// <summary>
        /// Copied from the record once, at construction. The row shows this number, so a later
        /// change to the record's itemnum does not appear.
        /// </summary>
        public int item_num { get; set; } = record.itemnum;

        public ItemIcon.ItemIconData itemIconData { get; set; } = record;
    }
}
