using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What opens by itself, once after the title.</summary>
public sealed partial class OutGame_Home
{
    private const int LeastRankForClubs = 3;

    /// <summary>So long home is seen before anything covers it.</summary>
    private const float ArrivalSeconds = 0.8f;

    /// <summary>Nobody has told the news since the title.</summary>
    private static bool IsNewsDue => OutGameBoot.FromTitle && !Tutorial.Instance.IsInTutorial;

    /// <summary>
    /// Tells how many friends have followed the player's invitation, and what that has brought. The server is asked only now,
    /// for with the next call it takes them for told.
    /// </summary>
    /// <param name="isGuarded">The caller holds a touch cover, which has to go while the dialog is open.</param>
    public async Task PopupHomeDialog(CancellationToken token, bool isGuarded)
    {
        var invitation = (await DefineNetwork.RequestHomeAPI()).invite;
        token.ThrowIfCancellationRequested();
        if (invitation?.items is not [var first, ..] items)
            return;
        await UntilSeen();
        var reward = ItemIcon.ItemIconData.OfReward(first.category_id, first.master_id, items.Sum(static item => item.count));
        if (isGuarded)
            TouchGuardManager.Instance.Show();
        Input.LetSeeOnce();
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_CommonReceiveReward>(dialog =>
            dialog.SetData([reward], $"{invitation.receive_invite_player_count}人を招待しました！\n報酬はプレゼントボックスに送られます。", "招待完了"));
        if (isGuarded)
            TouchGuardManager.Instance.Hide();
    }

    /// <summary>
    /// One after another; what cannot be shown keeps nothing else from being shown. One page is enough to greet with: what is promoted
    /// waits for a day without other news.
    /// </summary>
    private async Task TellNews()
    {
        Func<Task> greet = ApiCrypto.NewsUrl is { } news && IsSomethingNew() ? () => ShowNewsPage(news) : ShowNotices;
        foreach (var tell in (Func<Task>[])[greet, AskForClub, () => PopupHomeDialog(EndToken, isGuarded: false), Home_ExpiringMileage.Warn])
        {
            await UntilSeen();
            await Settle(tell());
        }
    }

    private static async Task Settle(Task news)
    {
        try
        {
            await news;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Errors.Report(nameof(OutGame_Home), error);
        }
    }

    /// <summary>Whoever left the game while he was asked after the tutorial has other things to learn first.</summary>
    private static Task AskForClub() =>
        PlayerDataStore.DataStore.Player.rank < LeastRankForClubs ? Task.CompletedTask : ClubSelectSequencer.PlayAsync();

    private async Task ShowNewsPage(Uri address)
    {
        using (new TouchGuardScope())
            await Delay.Seconds(ArrivalSeconds, EndToken);
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_NoticeWebView>(dialog => dialog.SetData(address, DefineTexts.INFO_TITLE));
    }

    /// <summary>Something has been written since the player was last told, and that was not today.</summary>
    private static bool IsSomethingNew()
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        var newest = MasterDataStore.Instance.GetOpenNotices(now).Select(static notice => notice.ID).DefaultIfEmpty().Max();
        if (newest <= CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_HOME_NEWS) || CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_HOME_NEWS_DAY) == (int)now.Day)
            return false;
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_NEWS, newest);
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_NEWS_DAY, (int)now.Day);
        return true;
    }

    private static async Task ShowNotices()
    {
        var seen = EventNotice.Load();
        foreach (var notice in MasterDataStore.Instance.GetOpenNotices().Where(seen.ShouldShow))
        {
            var isEnough = false;
            await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_SelectableWebView>(dialog =>
                dialog.SetData(Dialog_WebView.AddressOf(notice.url), DefineTexts.INFO_TITLE, isChosen => isEnough = isChosen));
            seen.Add(notice);
            if (isEnough)
                seen.AddEntry(new EventNoticeLog(notice.ID, notice.end_at));
            seen.Save();
        }
    }
}
