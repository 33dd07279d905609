/*
 * Breaks calls to the server while the game runs inside the test process, and checks which error
 * windows come up and where the player ends. The tests either point ApiCrypto.ApiBaseAddress at a
 * port where nobody answers or lose one answer through LostAnswers. That address is shared static
 * state, so each test that changes it keeps the old one and puts it back before the steps that
 * need the server. SeeTitle is the common end of those that leave for the title.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests;

/// <summary>What the player sees of calls that fail, and where they leave him.</summary>
public sealed class LostLineTests
{
    private const int FirstBoss = 11000060;

    /// <summary>
    /// Nothing is expected to listen on this port of the own machine, so a call fails on
    /// connecting.
    /// </summary>
    private static readonly Uri Nobody = new("http://127.0.0.1:1");

    [Fact]
    public void Calls_that_fail_together_share_one_window_and_one_answer() => Play(static async () =>
    {
        var server = ApiCrypto.ApiBaseAddress;
        ApiCrypto.ApiBaseAddress = Nobody;
        // Both calls start while the address is dead, so two failures have to meet in one window.
        var calls = Task.WhenAll(Ask(), Ask());
        await GameHere.Run("wait もう一度", "sleep 1", "shot artifacts/line/together.png");
        Assert.Single(Windows);
        // Has to come before the tap, or the repeated calls would fail again.
        ApiCrypto.ApiBaseAddress = server;
        await GameHere.Run("tap もう一度", "gone もう一度");
        Assert.All(await calls, static x => Assert.False(x.IsError));
    });

    [Fact]
    public void With_one_that_cannot_be_repeated_all_end_at_the_title() => Play(static async () =>
    {
        var server = ApiCrypto.ApiBaseAddress;
        ApiCrypto.ApiBaseAddress = Nobody;
        var call = Ask();
        await GameHere.Run("wait もう一度");
        // This error allows no repetition and comes while the other window still offers one; it
        // has to take that window's place.
        DefineNetwork.ExecErrorDialog(0, "日付更新", "あたらしい日です。", isRetry: false, DefineNetwork.DialogType.WithoutErrorCode).Forget("the test");
        await GameHere.Run("gone もう一度", "wait あたらしい日です。", "sleep 1", "shot artifacts/line/only_title.png");
        Assert.Single(Windows);
        ApiCrypto.ApiBaseAddress = server;
        await GameHere.Run("tap タイトルへ");
        await SeeTitle();
        Assert.Empty(Windows);
        // Leaving for the title neither repeats nor ends the failed call: its task stays open.
        Assert.False(call.IsCompleted);
    });

    /// <summary>He taps because nothing moves, and the way to the title comes up under his finger.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_taps_as_a_call_fails_does_not_leave_unread(bool tapsOn) => Play(async () =>
    {
        Vector2 toTitle = new(334, 764);
        var server = ApiCrypto.ApiBaseAddress;
        ApiCrypto.ApiBaseAddress = Nobody;
        Ask().Forget("the test");
        // Here the taps begin before the window is awaited, so they can already be under way as it
        // opens.
        if (tapsOn)
            await GameHere.TapOnAt(toTitle, seconds: 8);
        await Delay.Until(static () => Windows.Count > 0);
        // Goes on for another second at the spot where the button appears, with a pause of 0.2 or
        // 0.55 seconds. Neither pace may answer the window.
        await GameHere.TapOnAt(toTitle, seconds: 1, pause: tapsOn ? 0.2f : 0.55f);
        Assert.NotNull(InGame_CommonNetworkErrorWindowManager.Unanswered);
        ApiCrypto.ApiBaseAddress = server;
        // After a second without taps, a single one has to count.
        await Delay.RealSeconds(1);
        await ScriptHand.Tap(toTitle);
        await SeeTitle();
    });

    /// <summary>A boss vanishes in white light, which only the result would take away.</summary>
    [Fact]
    public void After_a_victory_that_cannot_be_reported_the_title_can_be_seen() => ScreenHere.Play(MeetFirstBoss, static async _ =>
    {
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(101)!);
        await GameHere.Run("tap てっぺんのコケッタ", "wait Button_sortie", "sleep 1", "tap Button_sortie", "tap skipButton", "tap とばす");
        await Delay.Until(static () => Scenes.Find<OrvelBattleMain>() is { } battle && battle.CanUseSkillorSupport());
        using (new LostAnswers("/postProcessQuest"))
        {
            var battle = Scenes.Find<OrvelBattleMain>()!;
            // Strikes every enemy for its full health once a second until the battle is settled,
            // as one round need not be enough.
            while (!battle.isSettled)
            {
                foreach (var enemy in battle.EnemysManagerObj.EnemyList)
                    enemy.DamageHP(enemy.GetMaxHP());
                battle.CheckGameOverHPMoment();
                await Delay.RealSeconds(1);
            }
            await GameHere.Run("wait タイトルへ 60", "sleep 1", "shot artifacts/line/unreported.png");
            // The white light still covers the scene here, which gives the check in SeeTitle its
            // meaning.
            Assert.True(FadeManager.Instance.IsActive_WhiteFade);
        }
        await GameHere.Run("tap タイトルへ");
        await SeeTitle();
    });

    private static void MeetFirstBoss(Account account)
    {
        // Clears quests 11000010 to 11000050 in steps of 10; the boss itself, 11000060, stays
        // open.
        for (var quest = 11000010; quest < FirstBoss; quest += 10)
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest) with { clear_flg = true });
    }

    private static List<InGame_CommonNetworkErrorWindowManager> Windows => Scenes.FindAll<InGame_CommonNetworkErrorWindowManager>();

    private static Task<ApiResponse<TimeResult>> Ask() => Endpoints.TimeApi.SendAsync(null, null, ApiRequestHandling.ALL);

    private static async Task SeeTitle()
    {
        // Waits for the loading screen to go as well, since the fades are only judged after that.
        await Delay.Until(static () => Scenes.Active == DefineScene.CONST_TITLE && !FadeManager.Instance.IsActive_Loading);
        Assert.False(FadeManager.Instance.IsActive_ManagedFadeManager);
    }

    private static void Play(Func<Task> steps) => ScreenHere.Play(static _ => { }, _ => steps());
}
