/*
 * Shows how often the extra reward can still be had today, and lists what it consists of. The
 * count belongs to the quest's area, whereas the items are looked up by the quest's own ID.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What a quest gives on top, a few times a day.</summary>
[Screen(DefineOutGameUI.DIALOG_COOP_DAILYREWARD)]
public sealed class CoopDailyRewardDialogPresenter : Dialog_OneButton
{
    private readonly Label dailyRewardText = null!;
    private readonly DailyRewardScrollView scrollView = null!;

    public void SetData(_SD_QuestMaster quest)
    {
        dailyRewardText.Text = $"{CoopDailyRewardData.Of(quest.quest_area_id).rewardCount}";
        scrollView.SetData(MasterDataStore.Instance.GetCoopBattleDailyRewardItems(quest.ID)
            .Select(static x => new Icon_Reward.Data(x.master_id, (DefineEtc.ITEM_CATEGORY)x.category_id, x.count))).Forget(this);
    }
}
