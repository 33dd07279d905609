using Orvel.Game;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells of characters that have come beside other things.</summary>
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

    public static Task ShowSouls(Conversion_ForItem item) =>
        Manager_MenuAndDialog.Instance.ShowDialog<Dialog_ReceiveSoul>(dialog => dialog.SetData(item));
}
