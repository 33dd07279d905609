using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>What all lists of quests show: the banner of their area with its campaign, and the quests.</summary>
public sealed class QuestList_Board : Component
{
    private Image banner = null!;
    private Image staminaRate = null!;
    private Image dropRate = null!;

    private float? _top;

    public QuestList_ScrollView List { get; private set; } = null!;

    /// <summary>Leaves so much room between banner and quests.</summary>
    public void MakeRoom(float height)
    {
        var place = List.Object.Rectangle!;
        _top ??= place.OffsetMax.Y;
        place.OffsetMax = place.OffsetMax with { Y = _top.Value - height };
    }

    /// <summary>Ends when the banner is to be seen.</summary>
    public Task SetArea(QuestAreaModel area)
    {
        QuestPictures.ShowCampaign(QuestCampaignModel.FindActive(area.ID), staminaRate, dropRate);
        return banner.ShowBanner(area);
    }
}
