/*
 * Fills the banner from a Shop: picture, means of payment, amount held and closing time. The
 * amount is read from PlayerDataStore only during SetData, which is why OutGame_ShopUI calls it
 * again after an exchange.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A shop's banner, with what the player can pay there and how long it is open.</summary>
public sealed class ShopScript_Banner : Component
{
    private Image _bannerImage = null!;
    private Icon_Reward _stoneIcon = null!;
    private Label _stoneNum = null!;
    private SceneObject _period = null!;
    private Label _exchangeLimit = null!;

    public void SetData(Shop shop)
    {
        var (atlas, name) = shop.IsOfEvent
            ? (DefineTexture.SHOP_EXCHANGE_BANNER_EVENT_PATH(shop.BannerID), DefineTexture.SHOP_EXCHANGE_BANNER_EVENT_NAME(shop.BannerID))
            : (DefineTexture.SHOP_EXCHANGE_BANNER_NORMAL_PATH(shop.BannerID), DefineTexture.SHOP_EXCHANGE_BANNER_NORMAL_NAME(shop.BannerID));
        _bannerImage.ShowSprite(atlas, name).Forget(this);
        _stoneIcon.SetData(new(shop.PayItemID, DefineEtc.ITEM_CATEGORY.ITEM, Count: 0));
        _stoneNum.Text = DefineTexts.CappedCount(PlayerDataStore.DataStore.CountOf(shop.PayItemID), OutGameUserData.Instance.GetMaxDispNum(shop.PayItemID));
        // An End of 0 means that the shop never closes. Then, as with an end far away, the period
        // is hidden and its text left as it was.
        _period.IsOn = shop.End != 0 && !DefineDateTime.IsFarAway(shop.End);
        if (_period.IsOn)
            _exchangeLimit.Text = $"交換期間　{DefineDateTime.GetLimitString(DefineDateTime.AddUnixTime_Seconds(shop.End))}";
    }
}
