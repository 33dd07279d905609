/*
 * Fills one row of the area list from a QuestAreaData. Show sets the texts and switches right
 * away, while the sprites load in tasks that nobody awaits, so a row can be visible before its
 * pictures are. A running campaign adds icons for its rates, and ShowBadge chooses the marks last.
 * Celebrate stands apart from this and plays its clip only when it is called.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A quest area in a list.</summary>
public sealed class QuestArea_ScrollItem : Row<QuestAreaData>
{
    private Image picture = null!;
    private SceneObject episode = null!;
    private Image episodeMark = null!;
    private Label areaName = null!;
    private QuestArea_ScrollItem_Event_Remain remain = null!;
    private SceneObject limit = null!;
    private Label playsLeft = null!;
    private Image staminaRate = null!;
    private Image dropRate = null!;
    private SceneObject newMark = null!;
    private SceneObject dailyTag = null!;
    private SceneObject eventBadge = null!;
    private SceneObject coopBadge = null!;
    private ClipPlayer newChapter = null!;

    /// <summary>The player has just come so far that he may go here.</summary>
    public void Celebrate() => newChapter.Play();

    protected override void Show(QuestAreaData area)
    {
        ShowPicture(area.model).Forget(this);
        areaName.Text = NameOf(area);
        remain.SetRemain(area);
        limit.IsOn = area.model.LimitedPlaysLeft != null;
        playsLeft.Text = $"あと{area.model.PlaysLeft}回";
        var campaign = QuestCampaignModel.FindActive(area.model.ID);
        ShowRate(staminaRate, campaign?.stamina, DefineTexture.GetStaminaRate_SpriteName);
        ShowRate(dropRate, campaign?.drop, DefineTexture.GetDropRate_SpriteName);
        ShowBadge(area.model.master);
    }

    /// <summary>The picture of a chapter tells its number.</summary>
    private static string NameOf(QuestAreaData area)
    {
        // For a story area the text up to the first space is cut off: "A1 Forest" becomes
        // "Forest". Without a space IndexOf gives -1, the slice starts at 0 and the whole name
        // stays.
        var name = area.model.master.quest_area_name;
        return area.IsStoryQuest ? name[(name.IndexOf(' ') + 1)..] : name;
    }

    private static void ShowRate(Image icon, int? rate, Func<int, string> spriteName)
    {
        // A null rate compares as false, so no campaign, no rate and a rate of 1 all hide the
        // icon; 2 shows it.
        icon.Object.IsOn = rate > 1;
        if (rate > 1)
            icon.ShowSprite(DefineTexture.CA_QUEST_CAMPAIGN_ICON, spriteName(rate.Value)).Forget(icon);
    }

    private Task ShowPicture(QuestAreaModel area)
    {
        var (category, banner, kind) = (area.CategoryId, area.master.banner_filename, area.master.quest_training_flag);
        episode.IsOn = area.IsStoryQuest;
        var name = area.IsEnded ? DefineTexture.GetQuest_S_Banner_End_SpriteName(banner, category) : DefineTexture.GetQuest_S_Banner_SpriteName(category, banner, kind);
        var showing = picture.ShowSprite(DefineTexture.GetQuestBanner_AtlasPath(category, banner, kind), name);
        // Only a story area loads the episode mark. Both tasks are joined, so that a failure of
        // either reaches the caller's Forget.
        return area.IsStoryQuest
            ? Task.WhenAll(showing, episodeMark.ShowSprite(DefineTexture.CA_QUEST_BANNER_COMMON, DefineTexture.GetQuestArea_Story_EpisodeMark_SpriteName(banner)))
            : showing;
    }

    private void ShowBadge(_SD_QuestAreaMaster area)
    {
        // The daily tag outranks the badges: with both set in the master, only the tag is shown.
        // Without the tag, a quest_badge other than 0 lights exactly one of the two badges, chosen
        // by category.
        var hasBadge = area.daily_tag == 0 && area.quest_badge != 0;
        dailyTag.IsOn = area.daily_tag != 0;
        coopBadge.IsOn = hasBadge && area.quest_category_id == QuestCategory_DEF.COOP;
        eventBadge.IsOn = hasBadge && area.quest_category_id != QuestCategory_DEF.COOP;
        newMark.IsOn = OpenedAreas.IsMarked(Record.model);
    }
}
