/*
 * Fills a dialog with the banner and title of a gacha and up to two parts: a reward for a number
 * of draws, and a bonus that comes with a character. SetData looks up both, switches each part on
 * only if it has data, and fits the height of the dialog.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Introduces what a gacha gives besides friends, once for each gacha.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_FIRSTVIEW_PICKUP)]
public sealed class Dialog_FirstView_PickUpGacha : Dialog_OneButton
{
    private const float HeightOfPart = 276;

    private SceneObject dialogBase = null!;
    private Image bannerImage = null!;
    private Label titleText = null!;
    private SceneObject rollReward = null!;
    private Label rollCountText = null!;
    private Icon_Reward rollRewardSoulIcon = null!;
    private SceneObject pickUpBonus = null!;
    private Icon_Reward pickUpCharaIcon = null!;
    private Icon_Reward pickUpSoulIcon = null!;

    public void SetData(_SD_GachaCoreMaster gacha)
    {
        bannerImage.ShowSprite(DefineTexture.CA_HOME_INFO_BANNER, DefineTexture.GetHome_InfoBanner_SpriteName(gacha.bg_id)).Forget(this);
        titleText.Text = gacha.gacha_name;
        // Only the first reward of each kind is shown; null means that the gacha has none.
        var draws = MasterDataStore.Instance.GetGachaRollRewards(gacha.ID).FirstOrDefault();
        var friend = MasterDataStore.Instance.GetGachaPickupRewards(gacha.ID).FirstOrDefault();
        (rollReward.IsOn, pickUpBonus.IsOn) = (draws != null, friend != null);
        // Subtracts from the present height, so SetData should run once per dialog; a second call
        // would shrink it again.
        if (draws == null || friend == null)
            dialogBase.Rectangle!.Size -= new Vector2(0, HeightOfPart);
        if (draws != null)
        {
            rollCountText.Text = $"{draws.required_roll_count}";
            rollRewardSoulIcon.SetData(new(draws.master_id, (ITEM_CATEGORY)draws.category_id, draws.count));
        }
        if (friend != null)
        {
            // One record fills both icons: the character, and the reward that comes with it.
            pickUpCharaIcon.SetData(new(friend.chara_master_id, ITEM_CATEGORY.CHARACTER, Count: 0));
            pickUpSoulIcon.SetData(new(friend.master_id, (ITEM_CATEGORY)friend.category_id, friend.count));
        }
    }
}
