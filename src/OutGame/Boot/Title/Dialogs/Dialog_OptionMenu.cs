/*
 * Opens the title's pages and runs the two jobs that delete something: clearing the cache and
 * deleting play data. Both ask the player first and then go through Restart, which covers the
 * screen, runs the work and reboots. For play data the server is chosen before the warning, so
 * that the warning can name it.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the title offers besides playing: pages to read, and ways to make room or begin again.</summary>
[Screen("MainTitle/Dialog_OptionMenu")]
public class Dialog_OptionMenu : Dialogbase
{
    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public void OnClick_ServiceTerms() => Dialog_WebView.Open(ApiCrypto.LegalUrl, "利用規約");

    public void OnClick_PrivacyPolicy() => Dialog_WebView.Open(ApiCrypto.PrivacyUrl, "プライバシー");

    public void OnClick_OfficialSNS() => Screens.CreateDialog<Dialog_OfficialSNS>();

    public void OnClick_Inquiry() => Dialog_WebView.Open(DefineURL.GetInquiryUrlAndQuery(), "お問い合わせ");

    public async Task OnClick_ClearCache()
    {
        if (await Screens.Ask("キャッシュクリア", "ダウンロードしたデータを消して、\nタイトルにもどります。\nここまでの記録は のこります。", "やめる", "消す") == 1)
            await Restart(AccountCredentials.ClearCachesAsync);
    }

    public async Task OnClick_DeletePlayData()
    {
        // Null means that the player closed the choice without picking a server. With only one
        // server Ask returns it without a dialog, and the warning is the first thing seen.
        if (await Dialog_SelectServer.Ask() is not { } server)
            return;
        var warning = $"<color={DefineFontColor.ORVEL_RED.Hex}>{Dialog_SelectServer.NameOf(server)}での記録を\nすべて消します。\n消した記録は もどせません。</color>\n\n本当に消しますか？";
        if (await Screens.AskByButtons("データの削除", warning, "やめる", "消す") == 1)
            await Restart(() => DeletePlayData(server));
    }

    public override void BackKey() => Hide();

    /// <summary>The account goes first: as long as the server has not deleted it, everything stays here.</summary>
    private static async Task DeletePlayData(Uri server)
    {
        // Remembered so that the game points at this server again at the end, whichever branch has
        // run.
        var present = ApiCrypto.ApiBaseAddress!;
        // The server already in use is not met again. For another one a failed meeting leads to
        // the message, and DeleteAsync is not reached.
        if (server != present && !await AccountService.MeetServerAsync(server))
        {
            // Restart has put up the loading view by now, which would hide the message.
            TitleMenuController.LiftCurtain();
            await Screens.TellError("データの削除", $"{Dialog_SelectServer.NameOf(server)}に つながりません。\n記録は のこっています。", "とじる");
        }
        else
            await AccountService.DeleteAsync();
        ApiCrypto.ApiBaseAddress = present;
    }

    /// <summary>The title begins anew after it.</summary>
    private static async Task Restart(Func<Task> work)
    {
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.shortLoading);
        // Waits until the view is really displayed, so the work does not begin while the menu can
        // still be seen.
        await Delay.Until(static () => FadeManager.Instance.IsDisplay_Loading);
        await Deletion.Run(work);
        ToReboot.GoToReBoot();
    }
}
