/*
 * Fills one row of a quest list from its QuestData and answers the taps on it. Show writes the
 * whole quest into the row; later, UpDateCost redraws the price alone, after QuestList_ScrollView
 * has put the new stamina into the records. Taps open the first reward's details or a dialog, and
 * do nothing while the menu above is busy or when the row has none above it.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A quest in a list.</summary>
public sealed class QuestList_ScrollItem : Row<QuestData>
{
    private Image panel = null!;
    private Label questName = null!;
    private Label level = null!;
    private QuestList_ScrollItem_EnemyThumbnail enemy = null!;
    private QuestList_ScrollItem_Cost cost = null!;
    private SceneObject[] achieved = [];
    private SceneObject soloMark = null!;
    private SceneObject clearMark = null!;
    private SceneObject firstReward = null!;
    private Icon_Reward firstRewardIcon = null!;
    private Label playsLeft = null!;
    private Label? dailyRewards;

    /// <summary>The screen is at rest.</summary>
    private bool IsFree => this.Above<Menubase>() is { CanNotAction: false };

    public void OnReward()
    {
        // The pattern needs an uncleared quest with at least one reward, the same case in which
        // ShowFirstReward shows the icon.
        if (IsFree && Record.model is { IsCleared: false, master.first_clear_item: [var reward, ..] })
            ItemDetail.Open((DefineEtc.ITEM_CATEGORY)reward.item_category_id, reward.item_id);
    }

    public void OnDetail()
    {
        if (IsFree)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_Quest_Detail>(dialog => dialog.SetData(Record, null));
    }

    public void OnDailyReward()
    {
        if (IsFree)
            Manager_MenuAndDialog.Instance.CreateDialog<CoopDailyRewardDialogPresenter>(dialog => dialog.SetData(Record.model.master));
    }

    public void UpDateCost() => cost.UpDateCost();

    protected override void Show(QuestData quest)
    {
        var master = quest.model.master;
        panel.ShowSprite(DefineTexture.CA_COMMON, DefineTexture.GetQuestListPanel_SpriteName(quest.IsHardQuest)).Forget(this);
        questName.Text = quest.model.QuestName;
        level.Text = DefineTexts.GetQuestRecommendedLeveltext(master.recommended_level);
        enemy.SetEnemyData(null, quest.model.HintEnemyGraphicID, quest.model.WeekAttribute, quest.model.WeekWeapon1, quest.model.WeekWeapon2);
        enemy.ShowScene(quest.model);
        cost.SetCost(null, quest, showsHeld: false);
        // Marks and missions are paired by position up to the shorter of the two.
        foreach (var (star, isAchieved) in achieved.Zip(quest.model.AchievedMissions))
            star.IsOn = isAchieved;
        soloMark.IsOn = master.multiplay_type == questmaster_play_type_DEF.SORO_ONLY;
        clearMark.IsOn = quest.model.IsCleared;
        ShowFirstReward(quest.model);
        // Null means no limit and hides the count with its parent; 0 is a limit too and shows as
        // あと0回.
        playsLeft.Object.Parent!.IsOn = quest.model.LimitedPlaysLeft != null;
        playsLeft.Text = $"あと{quest.model.LimitedPlaysLeft}回";
        // Without this label the right side is not evaluated, so no daily reward data is looked
        // up.
        dailyRewards?.Text = $"あと{CoopDailyRewardData.Of(master.quest_area_id).rewardCount}回";
    }

    private void ShowFirstReward(QuestModel quest)
    {
        // Null, for a cleared quest or an empty list, hides the reward; of several rewards only
        // the first is shown.
        var reward = quest.IsCleared ? null : quest.master.first_clear_item.FirstOrDefault();
        firstReward.IsOn = reward != null;
        if (reward != null)
            firstRewardIcon.SetData(new Icon_Reward.Data(reward.item_id, (DefineEtc.ITEM_CATEGORY)reward.item_category_id, reward.item_num));
    }
}
