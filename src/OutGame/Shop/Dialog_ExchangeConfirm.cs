/*
 * Lets the player choose a number of exchanges and previews the result. SetData stores the goods
 * and draws everything once; the plus, minus and max buttons go through SetCount, which limits the
 * number and redraws through UpdateTexts. Confirming either agrees or opens a warning. The caller
 * reads the choice from exchangeCount.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks how many times the player wants to exchange something, and shows what he has now and afterwards.</summary>
public sealed class Dialog_ExchangeConfirm : Dialog_Question
{
    private const float HeightOfLimit = 106;

    private SceneObject _window = null!;
    private Icon_Reward _item = null!, _ownItem = null!, Image_Cost = null!;
    private Label Text_ItemName = null!, Text_ExchangeItemMultiply = null!, _costName = null!;
    private Label _heldNow = null!, _heldAfter = null!, _costNow = null!, _costAfter = null!, _ableNow = null!, _ableAfter = null!;
    private Label Text_ExchangeCount = null!;
    private SceneObject exchangeCountTexts = null!;
    private ExtendsButton _minus = null!, _plus = null!;

    /// <summary>
    /// Set by SetData, which must run before any button is used, since all the handlers read it.
    /// </summary>
    private ShopGoods master = null!;

    /// <summary>How many times.</summary>
    public int exchangeCount { get; private set; } = 1;

    public void SetData(ShopGoods goods)
    {
        master = goods;
        // A count of 0 keeps the number off both icons; the amount sold stands in its own label.
        _item.SetData(goods.Sold with { Count = 0 });
        _ownItem.SetData(goods.Sold with { Count = 0 });
        Image_Cost.SetData(goods.Payment);
        (Text_ItemName.Text, Text_ExchangeItemMultiply.Text, _costName.Text) = (goods.Sold.Name, $"x{goods.Sold.Count:#,0}", goods.Payment.Name);
        exchangeCountTexts.IsOn = goods.Limit > 0;
        // Goods with a limit of 0 show no row for it, and the window loses that row's height. The
        // cut is taken from the present size, so SetData is meant to run once for each dialog.
        if (goods.Limit == 0)
            _window.Rectangle!.Size -= new Vector2(0, HeightOfLimit);
        UpdateTexts();
    }

    public void OnClickPlusButton() => SetCount(exchangeCount + 1);

    public void OnClickMinusButton() => SetCount(exchangeCount - 1);

    /// <summary>
    /// Asks for as many as can be held; SetCount then lowers that to master.Most if needed.
    /// </summary>
    public void OnClickMaxButton() => SetCount(master.MostToHold);

    /// <summary>Nobody pays for what he could not hold: he is told, and can choose anew.</summary>
    public void OnClickConfirmButton()
    {
        // Any surplus opens the warning instead of agreeing, so this dialog stays unanswered and
        // the count can be changed.
        if (master.CountToSell(exchangeCount) > 0)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_ItemOverPossessed>(dialog => dialog.SetData(master, exchangeCount));
        else
            OnAgree();
    }

    private void SetCount(int count)
    {
        // The lower bound is applied last: with Most at 5 a request for 9 becomes 5, but with Most
        // at 0 the count is still 1.
        exchangeCount = Math.Max(1, Math.Min(count, master.Most));
        UpdateTexts();
    }

    private void UpdateTexts()
    {
        Text_ExchangeCount.Text = $"{exchangeCount:#,0}";
        // Holding 10 and buying a pack of 5 three times previews 10 + 3 * 5 = 25. The payment goes
        // down in the same way by the cost of each exchange.
        Show(_heldNow, _heldAfter, master.Sold, master.Held, master.Held + exchangeCount * master.Sold.Count);
        Show(_costNow, _costAfter, master.Payment, master.Paying, master.Paying - exchangeCount * master.Cost);
        (_ableNow.Text, _ableAfter.Text) = ($"{master.Most:#,0}", Left(master.Most - exchangeCount));
        (_minus.IsInteractable, _plus.IsInteractable) = (exchangeCount > 1, exchangeCount < master.Most);
    }

    private static void Show(Label now, Label after, Icon_Reward.Data thing, int before, int afterwards)
    {
        var player = OutGameUserData.Instance;
        // Items have a maximum of their own; every other category uses the one for item type 0. An
        // amount of 0 or below afterwards is written in red by Left.
        var most = thing.Category == DefineEtc.ITEM_CATEGORY.ITEM ? player.GetMaxDispNum(thing.MasterID) : player.GetMaxDispNumFromItemType(itemType: 0);
        (now.Text, after.Text) = (DefineTexts.CappedCount(before, most), Left(afterwards, most));
    }

    /// <summary>The last of something is gone: that is worth a second look.</summary>
    private static string Left(int count, int most = int.MaxValue) =>
        count > 0 ? DefineTexts.CappedCount(count, most) : DefineTexts.ToRichTextFormat_FontColor($"{count:#,0}", DefineFontColor.ORVEL_RED.Hex);
}
