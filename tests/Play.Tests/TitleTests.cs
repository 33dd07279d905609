/*
 * Opens the title against a server under the test's control and checks which sentence and which
 * buttons the player gets. A test sets the server's answer function before the title loads, and
 * may swap it while the scene runs to see what the next request does. The scripted steps then wait
 * for texts and tap buttons by name. Addresses, version, entry point and credentials are static
 * and outlive a test, which is why Dispose and the finally blocks put some of them back.
 */
using System.Text.Json;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Api;
using Orvel.InGame;

namespace Orvel.Play.Tests;

public sealed class TitleTests : IDisposable
{
    /// <summary>
    /// The reply to whatever is not the entry point. status_code has to stay last with the value 0,
    /// because a test replaces the closing "0}" to get another status.
    /// </summary>
    private const string Running = """{"repayment_url":"","paid_orb_count":0,"status_code":0}""";

    /// <summary>
    /// xUnit makes a new instance for each case, so each begins with a server of its own.
    /// </summary>
    private readonly FakeServer _server = new();

    public void Dispose()
    {
        _server.Dispose();
        // Home would open the news of this server in later tests.
        ApiCrypto.NewsUrl = null;
    }

    /// <summary>What keeps the player out is told in a sentence, and its button leads on.</summary>
    [Theory]
    [InlineData(0, "", "通信状態をご確認ください", "リトライ")]
    [InlineData(500, """{"code":7,"message":"?"}""", "エラーコード：7", "リトライ")]
    [InlineData(500, """{"code":10,"message":"?"}""", "ゲームを おわらせて、", "タイトルへ")]
    [InlineData(500, """{"code":11,"message":"?"}""", "サーバーを おわらせて、", "タイトルへ")]
    [InlineData(500, """{"code":11,"message":"?","additonal_message":"{here}"}""", "つぎつぎに", "タイトルへ")]
    [InlineData(500, """{"code":13,"message":"?","additonal_message":"あしたの朝まで お休みです。"}""", "あしたの朝まで お休みです。", "タイトルへ")]
    [InlineData(200, "{}", "アプリケーションエラーが発生しました。", "再起動")]
    public void A_server_that_lets_nobody_in_is_asked_again(int status, string answer, string told, string button)
    {
        // An attribute takes only constants, so the server's address, known only at run time, is
        // filled in here. The answer with code 11 then names the very server that gives it.
        answer = answer.Replace("{here}", ApiCrypto.ApiBaseAddress!.AbsoluteUri);
        _server.Answer = request => request.Path == "/v1/entrypoint" ? (status, answer) : (200, Running);
        // Only "{}" with status 200 may log errors: it passes for a success but lacks the entry's
        // fields. A refusal by the server must be handled without one.
        GameHere.Play(DefineScene.CONST_TITLE, async () =>
        {
            // The back key must not close the message, so it is looked for again a second later.
            await GameHere.Run($"wait {told}", "key Back", "sleep 1", $"wait {told}");
            // The server is mended before the button is tapped, so reaching the terms proves that
            // the button has asked it again.
            _server.Answer = Answer(termsVersion: 1, Running);
            await GameHere.Run($"tap {button}", "wait Button_agree");
        }, expectsErrors: status == 200);
    }

    /// <summary>Neither the back key nor a tap beside it leads on.</summary>
    [Fact]
    public void An_error_is_answered_by_its_button_alone()
    {
        _server.Answer = static _ => (500, """{"code":7,"message":"?"}""");
        GameHere.Play(DefineScene.CONST_TITLE, static async () =>
        {
            await GameHere.Run("wait エラーコード：7", "sleep 2", "shot title_error.png");
            Assert.Contains("Ver : ", ScreenReader.Describe());
            // Kept to compare by reference at the end: a dialog that was closed and opened again
            // with the same text would not pass.
            var error = Scenes.Find<DialogCommon>();
            // The sleep gives the first notice time to go, so that the second wait is met by the
            // tap and not by the back key.
            await GameHere.Run("key Back", "wait いまは もどれません", "sleep 2", "tap 540 300", "wait いまは もどれません");
            Assert.Same(error, Scenes.Find<DialogCommon>());
        });
    }

    /// <summary>
    /// Which side is behind decides the sentence: a player with 1.0.0 is told to update his own
    /// game, one with 99.0.0 to ask for the update of the other.
    /// </summary>
    [Theory]
    [InlineData("1.0.0", "ゲームを更新してから、")]
    [InlineData("99.0.0", "更新を たのんでください。")]
    public void Friends_of_another_release_read_who_has_to_update(string version, string told)
    {
        using var friend = new PlayedProgram();
        using var server = new FriendsServer(friend.Folder);
        ApiCrypto.ApiBaseAddress = new Uri($"https://{server.Way}");
        // The version is static, so it is put back even if the steps fail.
        var own = Device.Version;
        Device.Version = version;
        try { GameHere.Play(DefineScene.CONST_TITLE, () => GameHere.Run($"wait {told}")); }
        finally { Device.Version = own; }
    }

    /// <summary>The player reads who he is there. His key stays on the disk as long as no server has proved who it is.</summary>
    [Fact]
    public void A_server_that_cannot_start_is_told_of()
    {
        // A failed task takes the place of the address that the title waits for, and the message
        // of its exception is what the player has to read.
        Ludria.EntryPoint(Task.FromException<Uri>(new IOException("'players.db' is damaged.")));
        try
        {
            GameHere.Play(static async () =>
            {
                SystemInitializeManager.Init();
                PlayerFolder.Return(null);
                // Stores an account, after which the next two lines empty the key and the ID
                // again. The ID on the screen must therefore come from what was stored, while the
                // key must still be empty at the end.
                AccountCredentials.Replace("key", "123456789", "");
                AccountCredentials.Uuid = "";
                AccountCredentials.SetUid("");
                Scenes.Load(DefineScene.CONST_TITLE);
                await GameHere.Run("wait \"'players.db' is damaged.\"", "sleep 0.5", "shot no_own_server.png");
                Assert.Contains("ID : 123456789", ScreenReader.Describe());
                Assert.Equal("", AccountCredentials.Uuid);
            });
        }
        finally { Ludria.EntryPoint(Task.FromResult(ApiCrypto.ApiBaseAddress!)); }
    }

    [Fact]
    public void Whoever_joins_a_server_that_is_closed_reads_whom_to_ask()
    {
        // Nothing is expected to listen on port 1 of this machine, so the connection fails. The
        // button has to vanish and come back, which shows that a tap really tries again.
        ApiCrypto.ApiBaseAddress = new Uri("https://127.0.0.1:1");
        GameHere.Play(DefineScene.CONST_TITLE, static () => GameHere.Run("wait ひらいている人に", "sleep 1", "shot no_server.png", "tap もう一度", "gone もう一度", "wait もう一度"));
    }

    [Fact]
    public void A_service_that_has_ended_says_so()
    {
        // Turns status_code from 0 to 3. The count of orbs is also 0, but a comma follows it and
        // not a brace, so it stays.
        _server.Answer = Answer(termsVersion: 1, Running.Replace("0}", "3}"));
        GameHere.Play(DefineScene.CONST_TITLE, static () => GameHere.Run("wait オルヴェルのサービスは終了しました。"));
    }

    [Fact]
    public void Terms_are_agreed_to_once_until_they_change()
    {
        _server.Answer = Answer(termsVersion: 1, Running);
        GameHere.Play(DefineScene.CONST_TITLE, async () =>
        {
            // Closing the terms does not count as agreeing: Button_agree still has to be tapped
            // before the start button comes.
            await GameHere.Run("tap Button_close", "sleep 1", "tap Button_agree", "wait Button_start");
            ToReboot.GoToReBoot();
            // The sleep lets the old title go, whose start button would otherwise satisfy the
            // wait. With the version unchanged the terms are not shown again.
            await GameHere.Run("sleep 1", "wait Button_start");
            // A higher version of the terms alone makes the next start ask for them again.
            _server.Answer = Answer(termsVersion: 2, Running);
            ToReboot.GoToReBoot();
            await GameHere.Run("tap 確認する", "tap Button_agree", "wait Button_start");
        });
    }

    [Fact]
    public void An_account_can_be_taken_over_and_the_present_one_is_not_left_unasked()
    {
        var usual = Answer(termsVersion: 1, Running);
        // The order matters: a wrong password is refused first, whichever path it is sent to, and
        // what has nothing to do with restoring falls through to the usual answers.
        _server.Answer = request => request.Path switch
        {
            _ when request.Body.Contains("wrong") => (500, """{"code":31,"message":"?"}"""),
            "/v1/restoreAccountPlayerData" => (200, """{"name":"ミナト","rank":12,"last_login_at":0}"""),
            "/v1/restoreAccount" => (200, """{"uuid":"new key","name":"ミナト","rank":12,"last_login_at":0}"""),
            _ => usual(request),
        };
        // The five backspaces erase the five letters of "wrong". The first takeover goes through
        // without a question; the second, with 456, would replace the account just gained, so it
        // has to warn of the present record and is declined.
        GameHere.Play(DefineScene.CONST_TITLE, static () => GameHere.Run(
            "tap Button_agree", "wait Button_start", "tap Button_restore", "tap uid", "type 123", "key Enter", "tap password", "type wrong", "key Enter", "tap Button_apply",
            "wait ユーザーIDとパスワードが一致しません", "tap 戻る", "tap password", "key Backspace", "key Backspace", "key Backspace", "key Backspace", "key Backspace", "type right", "key Enter",
            "tap Button_apply", "wait ミナト", "tap 引きつぐ", "tap 閉じる", "tap Button_agree", "wait Button_start",
            "tap Button_restore", "tap uid", "type 456", "key Enter", "tap password", "type right", "key Enter", "tap Button_apply", "wait ミナト", "tap 引きつぐ",
            "wait いまの記録", "tap やめる", "gone いまの記録"));
        // The server gives "new key" each time, so it is the ID, 123 and not 456, that shows the
        // declined takeover changed nothing.
        Assert.Equal(("new key", "123"), (AccountCredentials.Uuid, AccountCredentials.Uid));
    }

    private Func<FakeServer.Request, (int, string)> Answer(int termsVersion, string service)
    {
        // Each address in the entry is this server's, so requests made after the entry point come
        // back to it. It is read once, when the answer is built.
        var address = ApiCrypto.ApiBaseAddress!.AbsoluteUri;
        var entry = JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["data_lock_version"] = 1, ["asset_version"] = "1", ["term_of_service_version"] = termsVersion, ["multi_app_id"] = "",
            ["api_host"] = address, ["cdn_host"] = address, ["news_url"] = address, ["privacy_url"] = address, ["legal_url"] = address, ["right_url"] = address,
            ["transaction_ios_url"] = address, ["transaction_android_url"] = address, ["credit_url"] = address, ["trade_law_url"] = address,
        });
        return request => (200, request.Path == "/v1/entrypoint" ? entry : service);
    }
}
