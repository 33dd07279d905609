/*
 * Gives the pages of possessions what they share: a way to gather held items as icons, and a way
 * to open the detail of one. Subclasses call ItemsOf for their item types and pass ShowDetail to
 * their list.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>All that the player owns of one kind, to sort and to look at.</summary>
public abstract class PossessionsPage : Component
{
    public abstract void Setup();

    /// <summary>What the player has of items of these types.</summary>
    protected static ItemIconData[] ItemsOf(params int[] types) =>
    [
        .. from held in PlayerDataStore.DataStore.Items.Values
           let item = MasterDataStore.Instance.GetItemData(held.item_master_id)
           where item != null && held.count > 0 && types.Contains(item.item_type)
           select IconOf(item, held.count),
    ];

    protected static void ShowDetail(ItemIcon icon)
    {
        // An icon without a record opens nothing.
        if (icon.DATA is not { } record)
            return;
        // Equipment icons are made from single pieces, so the dialog gets the record itself; for
        // other items the master ID is enough.
        if (record.itemType == ItemIconData.ItemIconType.Equip)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_CommonEquipmentDetail>(dialog => dialog.SetData(record));
        else
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_CommonItemDetail>(dialog => dialog.SetData(record.masterID));
    }

    private static ItemIconData IconOf(_SD_ItemMaster item, int count)
    {
        var icon = new ItemIconData { itemnum = count };
        icon.SetItemData(item);
        return icon;
    }
}
