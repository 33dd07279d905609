using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What all lists of quests show: the banner of their area with its campaign, and the quests.</summary>
public sealed class QuestList_Board : Component
{
    private Image banner = null!;
    private Label staminaRate = null!;
    private Label dropRate = null!;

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
        var campaign = QuestCampaignModel.FindActive(area.ID);
        ShowRate(staminaRate, "1/", campaign?.stamina);
        ShowRate(dropRate, "×", campaign?.drop);
        var (category, picture, kind) = (area.CategoryId, area.master.banner_filename, area.master.quest_training_flag);
        return banner.ShowSprite(DefineTexture.GetQuestBanner_AtlasPath(category, picture, kind), DefineTexture.GetQuest_M_Banner_SpriteName(category, picture, kind));
    }

    private static void ShowRate(Label label, string sign, int? rate)
    {
        label.Object.Parent!.IsOn = rate > 1;
        label.Text = $"{sign}{rate}";
    }
}
