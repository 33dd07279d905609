/*
 * Fills a dialog from an item id with the master's texts, the end of its use and the player's
 * stock; button and back key both close it through Choose.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Tells more about an item that was found, and how many the player has.</summary>
public sealed class Dialog_InGameItemDetail : InGameDialogBase
{
    private readonly Icon_Reward _icon = null!;
    private readonly Label _name = null!, _comment = null!, _count = null!, _limit = null!;

    public void SetData(int id)
    {
        if (MasterDataStore.Instance.GetItemData(id) is not { } item)
            return;
        // The icon is given a fixed count of 1, as the stock has its own label.
        _icon.SetData(new Icon_Reward.Data(id, ITEM_CATEGORY.ITEM, 1));
        (_name.Text, _comment.Text) = (item.ShownName, item.ShownText);
        // Only a flag of exactly 1 shows the end date; other values show the word for none.
        _limit.Text = item.use_limit_flg == 1 ? $"{DefineDateTime.AddUnixTime_Seconds(item.end_date):yyyy/MM/dd HH:mm}" : "なし";
        ShowCount(id);
    }

    public void OnButtonClose() => Choose();

    public override void BackKey() => OnButtonClose();

    private void ShowCount(int id)
    {
        var (owned, most) = (PlayerDataStore.DataStore.CountOf(id), OutGameUserData.Instance.GetMaxDispNum(id));
        // The number stops at the display limit: 1200 owned with a limit of 999 shows 999, and the
        // colour tells that there are more.
        _count.Text = DefineTexts.Num2TextAddComma(Math.Min(owned, most));
        if (owned > most)
            _count.Color = DefineFontColor.ORVEL_OVERFLOW.Color;
    }
}
