/*
 * Takes one ShopGoods from the tap to the result. Ask gets a number of times, where 0 means that
 * the player declined, and Send posts it to the endpoint for event shops or standing ones. Only an
 * answer that is not null leads on to Tell and ReceivedCharacters. A refusal goes to Explain,
 * which reloads the player, tells him why and returns null, so the caller gets the same false for
 * a no and for a failure.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>The way from a tap on goods to having them.</summary>
public static class ShopExchange
{
    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    /// <summary>Asks the player, exchanges, and shows him friends and souls; false when nothing was exchanged.</summary>
    /// <param name="isLookedAt">First the player sees whom he would get.</param>
    public static async Task<bool> Ask(ShopGoods goods, bool isLookedAt)
    {
        // A friend is taken just once, so a yes counts as 1 and a no as 0; everything else asks
        // for a number.
        var times = goods.Sold.Category != ITEM_CATEGORY.CHARACTER ? await AskHowMany(goods)
            : await (isLookedAt ? ShowFriend(goods) : AskForFriend(goods)) ? 1 : 0;
        if (times == 0)
            return false;
        var items = await Send(goods, times);
        // Null stands for failure alone. An answer without items comes as an empty list and still
        // counts as an exchange.
        if (items == null)
            return false;
        await Tell(goods);
        await ReceivedCharacters.Present(items);
        Input.LetSee(); // Other goods lie where he has agreed.
        return true;
    }

    /// <summary>The player still saw the goods, but their time is over.</summary>
    public static Task TellOver() => Screens.ShowDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_SHOP_NOTBUYOREXCHANGEOVERTIME);

    /// <summary>A title is worth a look: it is bought once.</summary>
    private static async Task Tell(ShopGoods goods)
    {
        const string Exchanged = "交換しました！";
        // A title holds the flow until its dialog is done; for other goods the notice is shown and
        // the flow goes on.
        if (goods.Sold.Category != ITEM_CATEGORY.TITLE)
        {
            Notice.Show(Exchanged);
            return;
        }
        Input.LetSeeOnce();
        await Screens.ShowDialog<Dialog_TitleReceiveReward>(dialog => dialog.SetData([goods.Sold.MasterID], Exchanged));
    }

    private static async Task<bool> AskForFriend(ShopGoods goods) =>
        await Screens.ShowDialog<Dialog_MileExchangeConfirm>(dialog => dialog.SetData(goods)) is { IsAgreed: true };

    private static async Task<bool> ShowFriend(ShopGoods goods)
    {
        // Written by the callback while the menu is open, and read after ShowMenu has ended; it
        // stays false if the player leaves without being asked.
        var isAgreed = false;
        await Screens.ShowMenu<OutGame_CharacterDetailUI>(menu =>
        {
            menu.SetDataNoneMyCharacter_MaxStatus([goods.Sold.MasterID]);
            menu.SetCallBack_ExchangeConfirm(async () => isAgreed = await AskForFriend(goods));
        });
        return isAgreed;
    }

    private static async Task<int> AskHowMany(ShopGoods goods)
    {
        var path = goods.Sold.Category == ITEM_CATEGORY.SOUL ? DefineOutGameUI.DIALOG_SHOP_SOULEXCHANGECONFIRM : DefineOutGameUI.DIALOG_SHOP_EXCHANGECONFIRM;
        // Both paths use the same dialog class. No dialog or no agreement gives 0, which Ask takes
        // as a no.
        return await Screens.ShowDialog<Dialog_ExchangeConfirm>(dialog => dialog.SetData(goods), path) is { IsAgreed: true } dialog ? dialog.exchangeCount : 0;
    }

    private static async Task<ValueList<Item>?> Send(ShopGoods goods, int times)
    {
        const ApiRequestHandling Handling = ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS;
        if (goods.IsOfEvent)
        {
            // IDs and times are lists that match by place: goods 12 taken 3 times are sent as [12]
            // and [3].
            var answer = await Endpoints.ExchangeEventItemsApi.SendAsync(new ExchangeEventItemsRequest([goods.ID], [times]), null, Handling);
            return answer.IsError ? await Explain(answer.ErrorCode, goods, times) : answer.Data.items ?? [];
        }
        else
        {
            var answer = await Endpoints.ExchangeItemsApi.SendAsync(new ExchangeItemsRequest([goods.ID], [times]), null, Handling);
            return answer.IsError ? await Explain(answer.ErrorCode, goods, times) : answer.Data.items ?? [];
        }
    }

    /// <summary>What the game knew of the player or the shop was old.</summary>
    private static async Task<ValueList<Item>?> Explain(int code, ShopGoods goods, int times)
    {
        // Has to come before the dialogs, because Dialog_ItemOverPossessed reckons from the
        // player's equipment: with room for 2 and 5 single pieces wanted, he is told to sell 3.
        await PlayerDataStore.SGetPlayerAsync(new GetPlayerRequest(player: true, item: true, character: true) { shop = true });
        await (code switch
        {
            AppErrorCode_DEF.OUT_OF_ACTIVE_TERM => TellOver(),
            AppErrorCode_DEF.EQUIPMENT_UPPER_LIMIT => Screens.ShowDialog<Dialog_ItemOverPossessed>(dialog => dialog.SetData(goods, times)),
            AppErrorCode_DEF.LIMIT_OVER => Screens.Tell("交換", "もう 交換できるだけ\n交換しました。", "とじる"),
            _ => Screens.Tell("交換", "交換するには、\nたりないものが ありました。", "とじる"),
        });
        return null;
    }
}
