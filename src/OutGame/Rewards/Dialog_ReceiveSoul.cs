using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells of souls that have come, and what the server has made of a reward that the player could not use any more: souls and pieces.</summary>
[Screen(DefineOutGameUI.DIALOG_RECEIVE_SOUL)]
public class Dialog_ReceiveSoul : Dialog_Question
{
    private Label _title = null!, text_ReceiveItem = null!;
    private Icon_ItemQuanity soulIconData = null!;
    private Icon_ItemQuanity pieceIconData = null!;

    public void SetData(Conversion_ForItem conversion)
    {
        var masters = MasterDataStore.Instance;
        var friend = conversion.original_category == (int)ITEM_CATEGORY.CHARACTER ? masters.GetCharaData(conversion.original_masterID) : null;
        var soulId = friend?.awaken_item_id ?? conversion.original_masterID;
        Show(soulIconData, soulId, friend == null ? conversion.original_count - conversion.toPiece : conversion.toSoul);
        Show(pieceIconData, DefineMasterID.ITEM_SOUL_CRYSTAL, conversion.toPiece);
        _title.Text = conversion.IsConversion ? "変換" : "ソウル";

        var count = Math.Min(conversion.original_count, OutGameUserData.Instance.GetMaxDispNum(soulId));
        text_ReceiveItem.Text = friend == null
            ? $"{masters.GetItemData(soulId)?.ShownName}を\n{count:N0}個獲得しました。"
            : $"{friend.ShownName}は もう仲間なので、\n{Became(conversion)}になりました。";
    }

    /// <summary>Whoever needs no more souls of that friend has pieces of them.</summary>
    private static string Became(Conversion_ForItem friend) => (friend.toSoul, friend.toPiece) switch
    {
        (_, 0) => "ソウル",
        (0, _) => "ソウルのかけら",
        _ => "ソウルと ソウルのかけら",
    };

    private static void Show(Icon_ItemQuanity icon, int itemId, int count)
    {
        icon.Object.IsOn = count != 0;
        if (count == 0 || MasterDataStore.Instance.GetItemData(itemId) is not { } item)
            return;
        icon.SetData(item);
        icon.SetValue(count);
    }
}
