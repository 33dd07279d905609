/*
 * Fits a dialog to the titles it is given: it sizes the frame, switches the prepared slots on or
 * off, then fills the visible ones with picture and name. The three slot lists are parallel, so
 * the same index must mean the same slot in each.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Shows the titles that the player has earned, up to three.</summary>
[Screen(DefineOutGameUI.DIALOG_TITLE_RECEIVE_REWARD)]
public class Dialog_TitleReceiveReward : Dialog_Question
{
    private const float HeightWithoutTitles = 430, HeightOfTitle = 206;

    private readonly List<SceneObject> TitlePartsRectTransform = [];
    private readonly List<Image> image_Title = [];
    private readonly List<Label> text_TitleName = [];

    private SceneObject DialogFrameRectTransform = null!;
    private Label text_dialogTitle = null!;
    private Label text_RewardTitle = null!;

    /// <param name="titles">Their master ids.</param>
    public void SetData(IReadOnlyList<int> titles, string rewardTitle, string dialogTitle = "称号")
    {
        (text_dialogTitle.Text, text_RewardTitle.Text) = (dialogTitle, rewardTitle);
        // Titles beyond the number of slots are not shown. Two titles give a frame height of 430 +
        // 206 * 2 = 842.
        var shown = Math.Min(titles.Count, TitlePartsRectTransform.Count);
        var frame = DialogFrameRectTransform.Rectangle!;
        frame.Size = new Vector2(frame.Size.X, HeightWithoutTitles + HeightOfTitle * shown);
        for (var i = 0; i < TitlePartsRectTransform.Count; i++)
            TitlePartsRectTransform[i].IsOn = i < shown;
        // Stops at shown because titles may have fewer entries than there are slots. A title
        // without a master gets an empty name.
        for (var i = 0; i < shown; i++)
        {
            image_Title[i].ShowTitle(titles[i]).Forget(this);
            text_TitleName[i].Text = MasterDataStore.Instance.GetPlayerBadgeMaster(titles[i])?.player_title_name ?? "";
        }
    }
}
