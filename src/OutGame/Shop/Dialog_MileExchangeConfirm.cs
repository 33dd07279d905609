/*
 * Fills the question that comes before a friend is exchanged: SetData takes the goods once and
 * sets icons, name, balance and button from them. The caller shows the dialog and reads the answer
 * from IsAgreed when it is done.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks before the player exchanges mileage for a friend.</summary>
[Screen(DefineOutGameUI.DIALOG_SHOP_MILEEXCHANGECONFIRM)]
public sealed class Dialog_MileExchangeConfirm : Dialog_Question
{
    private Icon_Reward CharaIcon = null!, _medal = null!, ItemIcon = null!;
    private Label TitleText = null!, MainText = null!, _name = null!, _costNow = null!, _costAfter = null!;
    private ExtendsButton _confirm = null!;

    public void SetData(ShopGoods goods)
    {
        CharaIcon.SetData(goods.Sold with { Count = 0 });
        _medal.SetData(goods.Payment);
        ItemIcon.SetData(goods.Payment);
        _name.Text = goods.Payment.Name;
        // For ITEM_MILE the title keeps the text it already has.
        if (goods.PayItemID != DefineMasterID.ITEM_MILE)
            TitleText.Text = EventMileage.IsMileage(goods.PayItemID) ? "期間限定マイレージ交換確認" : "交換確認";
        // With 300 held and a cost of 500, this names the 200 that are missing, the balance
        // afterwards becomes a dash instead of -200, and the button is off.
        MainText.Text = goods.IsAffordable ? $"{goods.Sold.Name}と交換しますか？" : $"{goods.Shortage}。";
        (_costNow.Text, _costAfter.Text) = ($"{goods.Paying:#,0}", goods.IsAffordable ? $"{goods.Paying - goods.Cost:#,0}" : "―");
        _confirm.IsInteractable = goods.IsAffordable;
    }
}
