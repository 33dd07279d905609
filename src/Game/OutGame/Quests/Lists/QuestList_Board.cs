using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>What all lists of quests show: the banner of their area with its campaign, and the quests.</summary>
public sealed class QuestList_Board : Component
{
    private Image banner = null!;
    private Image staminaRate = null!;
    private Image dropRate = null!;

    public QuestList_ScrollView List { get; private set; } = null!;

    /// <summary>Ends when the banner is to be seen.</summary>
    public Task SetArea(QuestAreaModel area)
    {
        QuestPictures.ShowCampaign(QuestCampaignModel.FindActive(area.ID), staminaRate, dropRate);
        return banner.ShowBanner(area);
    }
}
