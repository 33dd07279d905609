/*
 * Looks up gacha rows by their own id or by the id of the row they belong to. A core gacha leads
 * to its buttons, rewards and featured groups, and a group's ID leads on to its characters. A box
 * gacha is found from its event, and its ID then leads to the prizes. Some lookups hand their
 * result to OrMissAll with the key that was searched for, while others return the bare filter
 * result.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_GachaMaster[] GetAllGachaMaster() => Table<_SD_GachaMaster>().ToArray();

    public _SD_GachaCoreMaster? GetGachaCoreData(int id) => Find<_SD_GachaCoreMaster>(id);

    public _SD_GachaCoreMaster[] GetAllGachaCoreData() => Table<_SD_GachaCoreMaster>().ToArray();

    public _SD_GachaButtonMaster? GetGachaButtonData(int id) => Find<_SD_GachaButtonMaster>(id);

    /// <summary>
    /// The button's gacha_master_id is compared with the ID of a GachaCoreMaster, not of a
    /// GachaMaster.
    /// </summary>
    public _SD_GachaButtonMaster[] GetGachaButtonData_FromCoreID(int gachaCoreMasterID) =>
        OrMissAll(Table<_SD_GachaButtonMaster>().Where(button => button.gacha_master_id == gachaCoreMasterID), gachaCoreMasterID);

    public _SD_GachaBonusItemMaster? GetGachaBounusItemData(int id) => Find<_SD_GachaBonusItemMaster>(id);

    /// <summary>
    /// Groups with any pickup value but 1 are left out; pass each group's ID to GetGachaLotteries
    /// for its characters.
    /// </summary>
    public _SD_GachaLotteryGroupMaster[] GetPickupGachaLotteryGroups(int gachaCoreMasterID) =>
        Table<_SD_GachaLotteryGroupMaster>().Where(group => group.pickup == 1 && group.gacha_core_master_id == gachaCoreMasterID);

    public _SD_GachaLotteryMaster[] GetGachaLotteries(int lotteryGroupID) =>
        Table<_SD_GachaLotteryMaster>().Where(lottery => lottery.gacha_lottery_group_master_id == lotteryGroupID);

    public _SD_GachaPickupRewardMaster[] GetGachaPickupRewards(int gachaCoreMasterID) =>
        Table<_SD_GachaPickupRewardMaster>().Where(reward => reward.gacha_master_id == gachaCoreMasterID);

    /// <summary>
    /// Not sorted here, so a caller that needs rising required_roll_count must order the rows
    /// itself.
    /// </summary>
    public _SD_GachaRollRewardMaster[] GetGachaRollRewards(int gachaCoreMasterID) =>
        Table<_SD_GachaRollRewardMaster>().Where(reward => reward.gacha_master_id == gachaCoreMasterID);

    public _SD_FooterGachaBannerMaster[] GetAllFooterGachaBanner() => Table<_SD_FooterGachaBannerMaster>().ToArray();

    public _SD_EventBoxGachaMaster? GetEventBoxGachaByEventId(int eventID) =>
        Table<_SD_EventBoxGachaMaster>().First(gacha => gacha.event_master_id == eventID);

    /// <summary>
    /// Both must match, because box numbers repeat from one box gacha to another.
    /// </summary>
    public _SD_EventBoxGachaLotteryMaster[] GetEventBoxGachaLotteries(int eventboxID, int boxNum) =>
        Table<_SD_EventBoxGachaLotteryMaster>().Where(prize =>
            prize.event_box_gacha_master_id == eventboxID && prize.box_num == boxNum);

    /// <summary>
    /// Asks the table directly instead of this class's own Find, unlike the other lookups by row id
    /// here.
    /// </summary>
    public _SD_EventBoxGachaLotteryMaster? GetEventBoxGachaLottery(int id) =>
        Table<_SD_EventBoxGachaLotteryMaster>().Find(id);

    /// <summary>The prizes of all boxes.</summary>
    public _SD_EventBoxGachaLotteryMaster[] GetEventBoxGachaData_EventBoxID(int eventboxID) =>
        OrMissAll(Table<_SD_EventBoxGachaLotteryMaster>().Where(prize => prize.event_box_gacha_master_id == eventboxID), eventboxID);
}
