using Orvel.Game;
using Orvel.Masters;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>What can be used, exchanged or spent. What is over has gone from here, and only from here.</summary>
public sealed class Tab_Possessions_CommonItem : PossessionsPage<SortFilterControl_CommonItem.SortFilterData, Dialog_CommonItem_SortFilter>
{
    protected override ItemIconData[] Owned =>
    [
        .. ItemsOf(
            itemmaster_item_type_DEF.EXCHANGE, itemmaster_item_type_DEF.STAMINA_R, itemmaster_item_type_DEF.BATTLE_R, itemmaster_item_type_DEF.EVENT_R,
            itemmaster_item_type_DEF.TICKET, itemmaster_item_type_DEF.RUNE, itemmaster_item_type_DEF.TRIAL_TICKET)
            .Where(static icon => !IsOver(MasterDataStore.Instance.GetItemData(icon.masterID)!)),
    ];

    private static bool IsOver(_SD_ItemMaster item) => item.use_limit_flg == 1 && ServerClock.Instance.GetNowUnixSeconds() >= item.end_date;
}
