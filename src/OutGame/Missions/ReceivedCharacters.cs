using Orvel.Game;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells of characters and souls that have come beside other things.</summary>
public static class ReceivedCharacters
{
    /// <summary>Announces those who are new, and shows what became of the others; one after another.</summary>
    public static async Task Announce(IEnumerable<Conversion_ForItem> received)
    {
        foreach (var item in received)
            if (item.IsConversion)
                await ShowSouls(item);
            else if (item.original_category == (int)ITEM_CATEGORY.CHARACTER)
                await MissionStaticMethods.PlayCharaGetEffect(new Item(item.original_category, item.original_masterID, item.original_count));
    }

    /// <summary>The same with a card for every character and word of every soul. Who goes back from a soul has seen enough of them.</summary>
    /// <param name="isSkippable">Who goes back from a card has seen enough of everybody and everything that is still to come; the last card hides nothing.</param>
    public static async Task Present(IReadOnlyCollection<Item> received, bool isSkippable = false)
    {
        var screens = Manager_MenuAndDialog.Instance;
        Item[] friends = [.. received.Where(static item => item.category_id == (int)ITEM_CATEGORY.CHARACTER)];
        foreach (var (place, friend) in friends.Index())
        {
            await MissionStaticMethods.PlayCharaGetEffect(friend);
            var card = await screens.ShowDialog<Dialog_ReceiveCharaResult>(dialog => dialog.SetData(friend));
            if (isSkippable && card is { IsAgreed: false } && place < friends.Length - 1)
                return;
        }
        foreach (var soul in received.Where(static item => item.category_id == (int)ITEM_CATEGORY.SOUL))
            if (DefineNetwork.TryConversion_ForItem(soul, out var conversion) && await ShowSouls(conversion) is { IsAgreed: false })
                return;
    }

    public static Task<Dialog_ReceiveSoul?> ShowSouls(Conversion_ForItem item) =>
        Manager_MenuAndDialog.Instance.ShowDialog<Dialog_ReceiveSoul>(dialog => dialog.SetData(item));
}
