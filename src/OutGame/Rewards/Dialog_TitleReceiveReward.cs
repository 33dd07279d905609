using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shows the titles that the player has earned, up to three.</summary>
[Screen(DefineOutGameUI.DIALOG_TITLE_RECEIVE_REWARD)]
public class Dialog_TitleReceiveReward : Dialog_OneButton
{
    private readonly List<Image> image_Title = [];

    private Label text_dialogTitle = null!;
    private Label text_RewardTitle = null!;

    /// <param name="titles">Their master ids.</param>
    public void SetData(IReadOnlyList<int> titles, string rewardTitle, string dialogTitle = "称号")
    {
        (text_dialogTitle.Text, text_RewardTitle.Text) = (dialogTitle, rewardTitle);
        for (var i = 0; i < image_Title.Count; i++)
        {
            image_Title[i].Object.IsOn = i < titles.Count;
            if (i < titles.Count)
                image_Title[i].ShowTitle(titles[i]).Forget(this);
        }
    }
}
