/*
 * Fills one dialog from either of two sources. The overload for an item id looks up the master,
 * the player's count and the time limit; the overload for a title uses a fixed count of 1 and no
 * limit. Both end in the private Show, which writes the four labels.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Tells what an item or a title is good for, how many the player has, and until when it can be used.</summary>
[Screen(DefineOutGameUI.DIALOG_COMMON_ITEM_DETAIL)]
public class Dialog_CommonItemDetail : Dialog_OneButton
{
    private const string NoLimit = "なし";

    private Icon_Item iconItem = null!;
    private Label text_ItemName = null!;
    private Label text_Comment = null!;
    private Label _textCount = null!;
    private Label textUseLimit = null!;

    public void SetData(int itemId)
    {
        // An unknown id leaves the dialog's labels and icon untouched.
        if (MasterDataStore.Instance.GetItemData(itemId) is not { } item)
            return;
        iconItem.SetData(item);
        var (count, most) = (PlayerDataStore.DataStore.CountOf(itemId), OutGameUserData.Instance.GetMaxDispNum(itemId));
        // The number is capped, and the colour tells that there is more: 120 held with a maximum
        // of 99 reads 99 in the overflow colour.
        Show(item.ShownName, item.ShownText, Math.Min(count, most), UseLimitOf(item));
        if (count > most)
            _textCount.Color = DefineFontColor.ORVEL_OVERFLOW.Color;
    }

    public void SetData(_SD_PlayerBadgeMaster title)
    {
        iconItem.SetData(title);
        Show(title.player_title_name, title.player_title_text, 1, NoLimit);
    }

    private void Show(string name, string comment, int count, string useLimit)
    {
        (text_ItemName.Text, text_Comment.Text) = (name, comment);
        (_textCount.Text, textUseLimit.Text) = ($"{count:N0}", useLimit);
    }

    /// <summary>Some items have a period of their own, some last until the day turns.</summary>
    private static string UseLimitOf(_SD_ItemMaster item)
    {
        var now = ServerClock.Instance.GetNow();
        // The order matters: an item with its own period uses end_date even if it is also daily. A
        // daily item ends at the start of the day after the server's present day; null becomes the
        // text for no limit.
        DateTimeOffset? end = item switch
        {
            { use_limit_flg: 1 } => DefineDateTime.AddUnixTime_Seconds(item.end_date),
            { expire_type: itemmaster_expire_type_DEF.DAILY } => DefineDateTime.AddUnixTime_Seconds(Moment.StartOfDay(new Moment(now.ToUnixTimeSeconds()).Day + 1)),
            _ => null,
        };
        return end?.ToString("yyyy/MM/dd HH:mm") ?? NoLimit;
    }
}
