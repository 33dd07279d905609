/*
 * Shows how much the player holds of the mileage item that a gacha names, and opens the shop for
 * it. Show stores the gacha, and the click reads it again to choose the shop page, so Show has to
 * come first.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The mileage that a gacha brings, and the way to where it is worth something.</summary>
public sealed class GachaTopMile : Component
{
    private const int MostShown = 999_999;

    private Icon_Reward mileImage = null!;
    private Label mileText = null!;

    private _SD_GachaCoreMaster _gacha = null!;

    public void Show(_SD_GachaCoreMaster gacha)
    {
        _gacha = gacha;
        var mileage = gacha.mileage_item_master_id;
        // False for id 0, for an unknown item, for one that is not mileage and for one outside its
        // dates; an end_date of 0 means no end.
        Object.IsOn = EventMileage.IsOfUse(mileage);
        if (!Object.IsOn)
            return;
        mileImage.SetData(new(mileage, DefineEtc.ITEM_CATEGORY.ITEM, Count: 0));
        mileText.Text = DefineTexts.CappedCount(PlayerDataStore.DataStore.Items.Count(mileage, 0), MostShown);
    }

    public void OnClickMileButton()
    {
        if (!MenuController.Instance.HeaderFooterLock)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_ShopUI>(shop =>
            {
                // ITEM_MILE has its own exchange; other mileage leads to the event shop named by
                // the gacha.
                if (_gacha.mileage_item_master_id == DefineMasterID.ITEM_MILE)
                    shop.EnableShop(DefineMasterID.SHOP_EXCHANGE_MILEAGE);
                else
                    shop.EnableEventExchangePage(_gacha.exclusive_event_shop_master_id);
            });
    }

    public void OnClickMileHelpButton()
    {
        // Without a matching help entry the press does nothing.
        if (Array.Find(MasterDataStore.Instance.GetAllHelpMaster(), static help => help.ID == DefineMasterID.HELP_MILEAGE_ID) is { } help)
            Dialog_WebView.Open(help.URL, "マイレージ");
    }
}
