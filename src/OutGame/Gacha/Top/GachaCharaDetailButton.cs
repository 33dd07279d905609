/*
 * Gathers the character ids from the lotteries of a gacha's pickup groups and shows the button
 * only when there are one to five of them. Show takes the pictures from the first id alone, while
 * a click hands the whole stored list to the detail menu.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Shows whom a gacha features, up to five friends, and leads to them.</summary>
public sealed class GachaCharaDetailButton : Component
{
    private const int Most = 5;

    private readonly List<SceneObject> RealityImages = [];

    private SceneObject soloObjects = null!;
    private SceneObject multiObjects = null!;
    private Image miniCharaImage = null!;
    private Image elementImage = null!;
    private Image weaponImage = null!;

    private int[] charaIds = [];

    public void Show(_SD_GachaCoreMaster gacha)
    {
        var masters = MasterDataStore.Instance;
        // Any other type of gacha gets an empty list, which hides the button below.
        charaIds = gacha.gacha_ui_type != gachamaster_gacha_ui_type_DEF.PICKUP_GACHA ? []
            : [.. masters.GetPickupGachaLotteryGroups(gacha.ID).SelectMany(group => masters.GetGachaLotteries(group.ID)).Select(static lottery => lottery.chara_master_id)];
        // Repeats are not removed, so a character that stands in two lotteries counts twice
        // towards the limit.
        Object.IsOn = charaIds.Length is >= 1 and <= Most;
        // The test of IsOn comes first, so charaIds[0] is read only when the list has an entry.
        if (!Object.IsOn || masters.GetCharaData(charaIds[0]) is not { } first)
            return;
        (soloObjects.IsOn, multiObjects.IsOn) = (charaIds.Length == 1, charaIds.Length > 1);
        // An awaken_num of 3 turns on the images 0 to 2.
        for (var i = 0; i < RealityImages.Count; i++)
            RealityImages[i].IsOn = i < first.awaken_num;
        miniCharaImage.ShowSprite(DefinePaths.Item_CHARA_MINI_SPRITEATLAS_PATH, DefinePaths.Item_CHARA_MINI_SPRITEATLAS_SpriteName(first.gra_id)).Forget(this);
        elementImage.ShowSprite(DefineTexture.ATTRIBUTE_SPRITEATLAS_PATH, DefineTexture.ATTRIBUTE_SPRITE_NAME((DefineEtc.CATEGORY_ATTRIBUTE)first.attribute)).Forget(this);
        weaponImage.ShowSprite(DefinePaths.EQUIP_CATEGORY_ICON_SPRITEATLASPATH,
            DefinePaths.EQUIP_CATEGORY_ICON_SpriteName((int)DefineEtc.EQUIP_CATEGORY.WEAPONS, first.equip_category?.FirstOrDefault() ?? 0, isRed: true)).Forget(this);
    }

    public void OnClickCharaDetailButton() =>
        Manager_MenuAndDialog.Instance.CreateMenu<OutGame_CharacterDetailUI>(menu => menu.SetDataNoneMyCharacter_MaxStatus(charaIds));
}
