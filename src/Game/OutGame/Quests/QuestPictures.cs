using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What several screens show of quests.</summary>
public static class QuestPictures
{
    /// <summary>Tells by what a campaign divides the stamina and multiplies the drops.</summary>
    public static void ShowCampaign(QuestCampaignModel? campaign, Image staminaRate, Image dropRate)
    {
        Show(staminaRate, campaign?.stamina, static rate => DefineTexture.GetStaminaRate_SpriteName(rate));
        Show(dropRate, campaign?.drop, static rate => DefineTexture.GetDropRate_SpriteName(rate));

        static void Show(Image icon, int? rate, Func<int, string> sprite)
        {
            icon.Object.IsOn = rate > 1;
            if (rate > 1)
                icon.ShowSprite(DefineTexture.CA_QUEST_CAMPAIGN_ICON, sprite(rate.Value)).Forget(icon);
        }
    }

    /// <summary>The wide picture of an area with its name.</summary>
    public static Task ShowBanner(this Image image, QuestAreaModel area)
    {
        var (category, banner, kind) = (area.CategoryId, area.master.banner_filename, area.master.quest_training_flag);
        return image.ShowSprite(DefineTexture.GetQuestBanner_AtlasPath(category, banner, kind), DefineTexture.GetQuest_M_Banner_SpriteName(category, banner, kind));
    }
}
