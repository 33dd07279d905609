using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells how many of the pieces that the player wants he could not hold, and what he can sell for them.</summary>
[Screen(DefineOutGameUI.DIALOG_SHOP_ITEMOVERPOSSESSED)]
public sealed class Dialog_ItemOverPossessed : Dialog_RewardList
{
    public void SetData(ShopGoods goods, int times)
    {
        var toSell = goods.CountToSell(times);
        var category = (EQUIP_CATEGORY)MasterDataStore.Instance.GetEquipmentData(goods.Sold.MasterID)!.equipment_category;
        SetData(
            [ItemIcon.ItemIconData.OfReward((int)goods.Sold.Category, goods.Sold.MasterID, Math.Min(toSell, times * goods.Sold.Count))],
            $"『強化』で {DefineTexts.GetEquipmentToSell(category, toSell)}売ると、もてます。");
    }
}
