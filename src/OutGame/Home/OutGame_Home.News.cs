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

    /// <summary>One after another; what cannot be shown keeps nothing else from being shown.</summary>
    private async Task TellNews()
    {
        foreach (var tell in (Func<Task>[])[ShowNewsPage, AskForClub, ShowNotices, () => PopupHomeDialog(EndToken, isGuarded: false), Home_ExpiringMileage.Warn])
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

    /// <summary>The list greets whoever comes for the first time. What begins later is told by a notice.</summary>
    private async Task ShowNewsPage()
    {
        if (ApiCrypto.NewsUrl is not { } address || CommonPlayerPrefs.HasKey(DefinePlayerInfo.PREF_KEY_HOME_NEWS))
            return;
        await Cover<Dialog_NoticeWebView>(dialog => dialog.SetData(address, DefineTexts.INFO_TITLE));
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_NEWS, 1);
    }

    /// <summary>They come at each start, unless the player has had enough of them for today.</summary>
    private async Task ShowNotices()
    {
        if (ScriptRunner.LeavesOut("notices"))
            return;
        var declined = EventNotice.Load();
        foreach (var notice in MasterDataStore.Instance.GetOpenNotices().Where(declined.ShouldShow))
        {
            var isEnough = false;
            await Cover<Dialog_SelectableWebView>(dialog =>
                dialog.SetData(Dialog_WebView.AddressOf(notice.url), DefineTexts.INFO_TITLE, isChosen => isEnough = isChosen));
            if (!isEnough)
                continue;
            declined.Add(notice);
            declined.Save();
        }
    }

    /// <summary>Opens a page over home, which is seen for a moment before.</summary>
    private async Task Cover<T>(Action<T> prepare) where T : Dialogbase
    {
        using (new TouchGuardScope())
            await Delay.Seconds(ArrivalSeconds, EndToken);
        await Manager_MenuAndDialog.Instance.ShowDialog(prepare);
    }
}
