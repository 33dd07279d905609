/*
 * Turns a category, a master id and a count into item data that an icon can show. The switch looks
 * in the master table of the category, and the count is set afterwards for every kind. Where no
 * case holds, masterID stays 0, which drawing takes for an empty place.
 */
using Orvel.Game;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

public partial class ItemIcon
{
    public partial class ItemIconData
    {
        public static ItemIconData OfReward(Item reward) => OfReward(reward.category_id, reward.master_id, reward.count);

        /// <summary>A reward of any kind, with how many of it. Without its master record there is nothing to see.</summary>
        public static ItemIconData OfReward(int category, int masterID, int count)
        {
            var masters = MasterDataStore.Instance;
            var reward = new ItemIconData();
            switch ((ITEM_CATEGORY)category)
            {
                case ITEM_CATEGORY.EQUIPMENT when masters.GetEquipmentData(masterID) != null:
                    // Replaces the whole object instead of filling it, so the count and its prefix
                    // can be set only after the switch.
                    reward = EquipDataCalculator.MakeEquipData_DefaultParam(masterID);
                    break;
                case ITEM_CATEGORY.CHARACTER when masters.GetCharaData(masterID) is { } chara:
                    reward.SetItemData(chara);
                    break;
                case ITEM_CATEGORY.TITLE when masters.GetPlayerBadgeMaster(masterID) is { } title:
                    reward.SetItemData(title);
                    break;
                // Souls and trophies are looked up among the items; SetItemData then marks a soul
                // by its item type.
                case ITEM_CATEGORY.ITEM or ITEM_CATEGORY.SOUL or ITEM_CATEGORY.TROPHY when masters.GetItemData(masterID) is { } item:
                    reward.SetItemData(item);
                    break;
            }
            (reward.itemnum, reward.itemNoAddSymbol) = (count, "x");
            return reward;
        }
    }
}
