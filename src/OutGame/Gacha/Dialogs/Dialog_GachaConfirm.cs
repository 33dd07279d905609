/*
 * Fills the question before an orb draw: SetData splits the cost into free and paid orbs and shows
 * both balances before and after. It only reads the player's store; nothing is spent here.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Asks before the player pays for a draw with orbs. Those that cost nothing go first.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_CONFIRM)]
public sealed class Dialog_GachaConfirm : Dialog_Question
{
    private SceneObject crystalObject_Free = null!;
    private Label crystalBeforeText_Free = null!, crystalAfterText_Free = null!;
    private Label crystalBeforeText_Paid = null!, crystalAfterText_Paid = null!;
    private Label gachaCountText = null!;
    private Label endDateText = null!;
    private Label warningText = null!;

    public void SetData(GachaDraw draw)
    {
        var (free, paid) = (PlayerDataStore.DataStore.FreeOrb, PlayerDataStore.DataStore.ChargedOrb);
        // Free orbs pay first, paid ones the rest: with 30 free and a cost of 50, 30 are free and
        // 20 paid. A paid-only draw takes 0 here, so its whole cost falls on the paid orbs.
        var fromFree = draw.IsPaidOnly ? 0 : Math.Min(free, draw.Cost);
        crystalObject_Free.IsOn = warningText.IsOn = !draw.IsPaidOnly;
        (crystalBeforeText_Free.Text, crystalAfterText_Free.Text) = (Count(free), Count(free - fromFree));
        (crystalBeforeText_Paid.Text, crystalAfterText_Paid.Text) = (Count(paid), Count(paid - (draw.Cost - fromFree)));
        gachaCountText.Text = $"{draw.Cost:#,0}オーブで{draw.Cards}回ガチャを行いますか？";
        endDateText.Text = DefineDateTime.IsFarAway(draw.Gacha.end_date) ? "ガチャ開催期間　無期限" : $"ガチャ開催期間　{DefineDateTime.AddUnixTime_Seconds(draw.Gacha.end_date):yyyy/MM/dd HH:mm}まで";
    }

    public void OnClickWebViewDialog() => Dialog_WebView.Open("/webview/seller", "お店について");

    /// <summary>
    /// The cap is the one that the user data gives for REAL_MONEY, so free and paid orbs share it.
    /// </summary>
    private static string Count(int orbs) => DefineTexts.CappedCount(orbs, OutGameUserData.Instance.GetMaxDispNumFromItemType(itemmaster_item_type_DEF.REAL_MONEY));
}
