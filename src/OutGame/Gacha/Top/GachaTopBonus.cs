/*
 * Shows how often the player has rolled a gacha and how far off the next roll reward is. Show
 * redraws all of this from master data and player data, while Introduce opens a dialog and notes
 * in the preferences that the gacha has been introduced. Both ask HasBonuses, which counts roll
 * rewards and pickup rewards together.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>How often the player has drawn from a gacha, and what the next draws will bring him.</summary>
public sealed class GachaTopBonus : Component
{
    private const string REWARD_DIALOG_KEY = "pickUpReward";

    /// <summary>So long a gacha is seen before its bonuses cover it.</summary>
    private const float ArrivalSeconds = 0.6f;

    private Label playGachaCountText = null!;
    private SceneObject rollBonusPanel = null!;
    private SceneObject playCountPanel = null!;
    private Label nextStepBonusText = null!;
    private SceneObject stepBonusAllText = null!;
    private Icon_Reward nextStepBonusItemIcon = null!;

    public void Show(_SD_GachaCoreMaster gacha)
    {
        var rewards = MasterDataStore.Instance.GetGachaRollRewards(gacha.ID);
        Object.IsOn = HasBonuses(gacha);
        var drawn = PlayerDataStore.DataStore.GachaStatus.GetValueOrDefault(gacha.ID)?.total_roll_count ?? 0;
        playGachaCountText.Text = $"ガチャ回数：{drawn}回";
        // A gacha with pickup rewards only stays visible as a whole but goes without this panel.
        rollBonusPanel.IsOn = rewards.Length > 0;

        // A reward without an entry in GachaRollRewardStatus is still to come, and the one with
        // the lowest count is next. The result is null when no such reward is left.
        var next = rewards.Where(static reward => !PlayerDataStore.DataStore.GachaRollRewardStatus.ContainsKey(reward.ID)).MinBy(static reward => reward.required_roll_count);
        playCountPanel.IsOn = nextStepBonusItemIcon.Object.IsOn = next != null;
        stepBonusAllText.IsOn = next == null;
        if (next == null)
            return;
        // With 30 rolls required and 12 drawn this shows 18.
        nextStepBonusText.Text = $"{next.required_roll_count - drawn}";
        nextStepBonusItemIcon.SetData(new(next.master_id, (DefineEtc.ITEM_CATEGORY)next.category_id, Count: 0));
    }

    /// <summary>Tells once what a gacha gives besides friends.</summary>
    public async Task Introduce(_SD_GachaCoreMaster gacha)
    {
        var key = REWARD_DIALOG_KEY + gacha.ID;
        if (!HasBonuses(gacha) || CommonPlayerPrefs.GetInt(key) != 0 || Tutorial.Instance.IsInTutorial)
            return;
        // The guard is disposed as soon as the wait is over, before the dialog opens.
        using (new TouchGuardScope())
            await Delay.Seconds(ArrivalSeconds, EndToken);
        // The flag is set only after the dialog has given an answer; on null the introduction
        // comes again another time.
        if (await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_FirstView_PickUpGacha>(dialog => dialog.SetData(gacha)) != null)
            CommonPlayerPrefs.SetInt(key, 1);
    }

    private static bool HasBonuses(_SD_GachaCoreMaster gacha) =>
        MasterDataStore.Instance.GetGachaRollRewards(gacha.ID).Length + MasterDataStore.Instance.GetGachaPickupRewards(gacha.ID).Length > 0;
}
