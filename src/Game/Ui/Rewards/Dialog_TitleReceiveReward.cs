/*
 * Fills a dialog with two texts and the pictures of titles. SetData writes the texts, switches on
 * as many image places as there are titles, and starts LoadPlayerTitle for each without waiting,
 * so the pictures arrive one by one afterwards.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shows the titles that the player has earned, up to three.</summary>
public class Dialog_TitleReceiveReward : Dialog_OneButton
{
    private readonly List<Image> image_Title = [];

    private Label text_dialogTitle = null!;
    private Label text_RewardTitle = null!;

    /// <param name="titles">Their master ids.</param>
    public void SetData(IReadOnlyList<int> titles, string rewardTitle, string dialogTitle = "称号")
    {
        (text_dialogTitle.Text, text_RewardTitle.Text) = (dialogTitle, rewardTitle);
        // The number of places is the limit: with three of them, two titles switch the last one
        // off, and of five titles the first three are shown.
        for (var i = 0; i < image_Title.Count; i++)
        {
            image_Title[i].Object.IsOn = i < titles.Count;
            if (i < titles.Count)
                LoadPlayerTitle(image_Title[i], titles[i]).Forget(this);
        }
    }

    private static async Task LoadPlayerTitle(Image image, int title)
    {
        // Without a master row the place stays on with whatever picture it had.
        if (MasterDataStore.Instance.GetPlayerBadgeMaster(title) is not { } master)
            return;
        var name = DefineTexture.PLAYER_TITLE_SPRITE_NAME(master.player_title_icon);
        // The dialog may be gone when this wait ends, so the image is checked before it is written
        // to.
        var sprite = await Manager_SpriteAtlas.Instance.GetSpriteAsync(DefineTexture.PLAYER_TITLE_SPRITEATLAS_PATH, name);
        if (sprite == null)
            Log.Error($"{name}：称号画像がありません");
        else if (image.IsAlive())
            image.Sprite = sprite;
    }
}
