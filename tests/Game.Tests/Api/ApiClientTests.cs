/*
 * Checks how calls to the game's server are signed, repeated, reported to the player and followed
 * by a refresh. FakeServer notes each request and then answers with a status and a text from
 * Answer, where status 0 means that no answer came. Screens.Shown collects what the player would
 * see, and Screens.PlayerRetries is the player's reply to an offer to retry. Run waits for a
 * call's result, while EndsByItself tells whether the call comes back to its caller at all. The
 * session token and the server's address are static in ApiCrypto, so they are set before a call is
 * sent.
 */
using System.Text;
using Orvel.Messages;

namespace Orvel.Game.Tests.Api;

public sealed class ApiClientTests : GameTest, IDisposable
{
    /// <summary>
    /// Creating a server also points ApiCrypto.ApiBaseAddress to it, so calls reach the server made
    /// last unless the address is set again.
    /// </summary>
    private readonly FakeServer _server = new();

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Sends_signed_requests()
    {
        ApiCrypto.SessionToken = "token";
        ApiCrypto.DataLockVersion = 7;

        // The id is larger than an int can hold (2147483647), so it must not be narrowed on its
        // way into the body.
        Run(Endpoints.PowerUpEquipmentApi.SendAsync(new PowerUpEquipmentRequest(3000000000)));

        var request = Assert.Single(_server.Requests);
        Assert.Equal("/v1/powerUpEquipment", request.Path);
        Assert.Equal("""{"equipment_id":3000000000}""", request.Body);
        Assert.Equal("application/json", request.Headers["Content-Type"]);
        Assert.Equal("token", request.Headers["X-Quvex-Session-Token"]);
        Assert.Equal("2", request.Headers["X-Quvex-Platform-Id"]);
        Assert.Equal("7", request.Headers["X-Quvex-Data-Lock-Version"]);
        Assert.StartsWith("OrvelCli/", request.Headers["User-Agent"]);
        // The hash covers the token, the path without /v1, the exact bytes of the body and the
        // timestamp. It is worked out again from what arrived, so header and body have to agree.
        Assert.Equal(
            RequestHashBuilder.Calculate("token", "/powerUpEquipment", Encoding.UTF8.GetBytes(request.Body), request.Headers["X-Quvex-Timestamp"]!),
            request.Headers["X-Quvex-Request-Hash"]);
    }

    /// <summary>This game's own server does not know the last two paths.</summary>
    [Fact]
    public void Asks_for_follows_and_for_what_other_servers_offer_more()
    {
        Run(DefineNetwork.AddFollows("friend"));
        Run(DefineNetwork.RemoveFollows("friend"));
        Run(DefineNetwork.GetFollows());
        Run(DefineNetwork.QuestContinueRequest(log_type: 1, log_id: 5));
        Run(DefineNetwork.SkipQuestAsync(7, "hard", ticket_quantity: 3, formationNo: 2));

        // The requests are compared in order, with the values filled in for what the caller left
        // out, such as follow_timing 0 and count 50. Calls of getPlayer are left aside, as they
        // only refresh data after a success.
        Assert.Equal(
        [
            """/v1/addFollow {"player_key":"friend","follow_timing":0}""",
            """/v1/removeFollow {"player_key":"friend"}""",
            """/v1/getFollow {"start":0,"count":50}""",
            """/v1/questContinue {"log_type":1,"log_id":5}""",
            """/v1/skipQuest {"quest_id":7,"difficulty":"hard","ticket_quantity":3,"formation_no":2}""",
        ], _server.Requests.Where(static x => x.Path != "/v1/getPlayer").Select(static x => $"{x.Path} {x.Body}"));
    }

    [Fact]
    public void Repeats_the_same_bytes_when_a_gateway_refuses_them()
    {
        // A request is already noted when its answer is made, so the count is 1 for the first.
        // Three get 502 and the fourth succeeds.
        _server.Answer = _ => _server.Requests.Count < 4 ? (502, "<html>") : (200, """{"time":5,"mode":0}""");

        var response = Run(Endpoints.TimeApi.SendAsync(null));

        Assert.Equal(5, response.Data?.time);
        Assert.Equal(4, _server.Requests.Count);
        // The timestamp is part of the hash, so a single hash shows that the request was not
        // signed anew.
        Assert.Single(_server.Requests.Select(request => request.Headers["X-Quvex-Request-Hash"]).Distinct());
    }

    [Fact]
    public void Two_quick_taps_never_look_like_one_call_sent_twice()
    {
        // Token, path and body are the same each time, so only the timestamp can make the hashes
        // differ. Each call needs one of its own, however quickly it follows the last.
        for (var tap = 0; tap < 3; tap++)
            Run(Endpoints.RecoverStaminaApi.SendAsync(new RecoverStaminaRequest("charge")));

        Assert.Equal(3, _server.Requests.Select(request => request.Headers["X-Quvex-Request-Hash"]).Distinct().Count());
    }

    /// <param name="answer">Status and text of the server.</param>
    /// <param name="handled">What the caller's own handling says, if it has one.</param>
    /// <param name="shown">What the player sees after the connecting overlay.</param>
    [Theory]
    [InlineData(400, """{"code":5}""", false, "日付更新 5, left room, title", false)]
    [InlineData(400, """{"code":7}""", false, "", true)]
    [InlineData(400, """{"code":7}""", true, "通信エラー 7, left room, title", false)]
    [InlineData(400, """{"code":40}""", null, "通信エラー 40, left room, title", false)]
    [InlineData(500, "<html>", null, "通信エラー 500, left room, title", false)]
    [InlineData(507, "{}", null, "空き容量不足 507 retry?, left room, title", false)]
    [InlineData(200, "null", null, "通信エラー 200, left room, title", false)]
    [InlineData(200, """{"time":null}""", null, "通信エラー 200, left room, title", false)]
    public void Leads_to_the_title_after_errors_that_nobody_has_dealt_with(int status, string answer, bool? opensDialog, string shown, bool returns)
    {
        // A code in the answer is what the player sees, otherwise the HTTP status. Code 5 leads to
        // the title even if the caller's handling returns false, while code 7 then goes back to
        // the caller in silence. An answer of 200 is still an error if it is null or lacks a value
        // it must have.
        _server.Answer = _ => (status, answer);

        // No handler at all is a case of its own: null passes none, while true and false become
        // the handler's reply.
        var sending = Endpoints.TimeApi.SendAsync(null, opensDialog is { } opens ? _ => opens : null, ApiRequestHandling.ALL);

        // When the way leads to the title the call never completes, so the caller's code after it
        // doesn't run.
        Assert.Equal(returns, EndsByItself(sending));
        Assert.Equal(["connecting", "connected", .. shown.Split(", ", StringSplitOptions.RemoveEmptyEntries)], Screens.Shown);
    }

    [Fact]
    public void Sends_again_when_no_answer_came_and_the_player_retries()
    {
        Screens.PlayerRetries = true;
        _server.Answer = _ => _server.Requests.Count == 1 ? (0, "") : (200, """{"time":5,"mode":0}""");

        var response = Run(Endpoints.TimeApi.SendAsync(null, null, ApiRequestHandling.ALL));

        Assert.False(response.IsError);
        // The room is left before the call is sent again, and the overlay appears a second time.
        Assert.Equal(
            ["connecting", "connected", "通信エラー 0 retry?", "left room", "closed", "connecting", "connected"], Screens.Shown);
        // The retry keeps the timestamp of the first attempt, unlike a new call.
        Assert.Single(_server.Requests.Select(request => request.Headers["X-Quvex-Timestamp"]).Distinct());
    }

    /// <summary>An error dialog ends the room, so a lost call is first made once more.</summary>
    [Theory]
    [InlineData(1, ApiRequestHandling.ERROR, "")]
    [InlineData(2, ApiRequestHandling.ERROR, "通信エラー 0 retry?, left room, title")]
    [InlineData(2, ApiRequestHandling.ERROR | ApiRequestHandling.TOGETHER, "通信できませんでした。もう一度、お試しください。")]
    public void In_a_room_with_others_one_lost_answer_is_no_error(int losses, ApiRequestHandling handling, string shown)
    {
        // The offline mode gives a room without a server. The frames after each step let the
        // connection and then the joining take effect.
        RoomNetwork.ConnectUsingSettings(new ConnectionSettings(), startInOfflineMode: true);
        Frames(2);
        RoomNetwork.Client.JoinOrCreateRoom("room", new Rooms.RoomOptions());
        Frames(2);
        _server.Answer = _ => _server.Requests.Count <= losses ? (0, "") : (200, """{"time":5,"mode":0}""");

        EndsByItself(Endpoints.TimeApi.SendAsync(null, null, handling));

        // Two requests in each case: after one loss the repetition succeeds, and after two no
        // third is made unasked. With TOGETHER the second loss gives only a message, and the
        // player stays in the room.
        Assert.Equal(2, _server.Requests.Count);
        Assert.Equal(shown, string.Join(", ", Screens.Shown));
    }

    /// <summary>The server that was there at the start has ended, and another one has its data. Whoever was sent on to a third one stays there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_retry_goes_to_where_the_server_is_by_then(bool wasSentOn)
    {
        // Must be read before next is created, as that changes the address. The address of next is
        // then read as second.
        var first = ApiCrypto.ApiBaseAddress!;
        using var next = new FakeServer();
        var (second, third) = (ApiCrypto.ApiBaseAddress!, new Uri("http://127.0.0.1:1"));
        // A retry looks for the server anew only if the call went to the entry point. If that is
        // the third address, first counts as a place the player was sent on to, and both requests
        // go there.
        Ludria.EntryPoint(Task.FromResult(wasSentOn ? third : first));
        Ludria.Find = () => Task.FromResult(second);
        (ApiCrypto.ApiBaseAddress, Screens.PlayerRetries) = (first, true);
        _server.Answer = _ => (_server.Requests.Count == 1 ? 0 : 200, "{}");
        // Find is static and would otherwise stay in force for later tests.
        try { Run(Endpoints.UpdateClubApi.SendAsync(new UpdateClubRequest(1), null, ApiRequestHandling.ALL)); }
        finally { Ludria.Find = null; }
        Assert.Equal(wasSentOn ? (2, 0) : (1, 1), (_server.Requests.Count, next.Requests.Count));
    }

    [Fact]
    public void A_call_from_before_the_title_fails_without_a_word()
    {
        _server.Answer = static _ =>
        {
            // The scene is forgotten while the call is still under way. The lost answer would
            // otherwise bring up the offer to retry, but now the call neither shows anything nor
            // returns.
            DefineNetwork.ForgetScene();
            return (0, "");
        };
        Assert.False(EndsByItself(Endpoints.TimeApi.SendAsync(null, null, ApiRequestHandling.ALL)));
        Assert.Equal(["connecting", "connected"], Screens.Shown);
    }

    [Fact]
    public void Refreshes_what_a_success_has_changed_but_only_during_a_session()
    {
        _server.Answer = request => (200, request.Path == "/v1/getPlayer" ? """{"player_missions":[]}""" : "{}");

        // There is no session token yet, so the success is not followed by getPlayer. The same
        // call with a token is.
        Run(DefineNetwork.PostProcessFriendMatchRequest(5));
        Assert.Equal(["/v1/postProcessFriendMatch"], _server.Paths);

        ApiCrypto.SessionToken = "token";
        Run(DefineNetwork.PostProcessFriendMatchRequest(5));
        Assert.Equal(["/v1/postProcessFriendMatch", "/v1/postProcessFriendMatch", "/v1/getPlayer"], _server.Paths);
        // Only the missions are asked for, not the whole player.
        Assert.Equal(new GetPlayerRequest(mission: true), MessageJson.Read<GetPlayerRequest>(_server.Requests[^1].Body));
    }

    [Fact]
    public void Rewards_of_an_invitation_bring_the_present_box_up_to_date()
    {
        ApiCrypto.SessionToken = "token";
        // One invited player and the items in the answer to home set off both refreshes. The count
        // of 2 comes from the length of present_list, not from the 5 in the reward.
        _server.Answer = request => (200, request.Path switch
        {
            "/v1/home" => """{"invite":{"receive_invite_player_count":1,"items":[{"category_id":1,"master_id":1000,"count":5}]}}""",
            "/v1/getPresent" => """{"present_list":[{"id":1},{"id":2}]}""",
            _ => """
                {"player":{},"player_stamina":{},"player_titles":[],"player_club":{},"items":[],"characters":[],"equipments":[],
                 "player_missions":[],"player_invite":{}}
                """,
        });

        Run(DefineNetwork.RequestHomeAPI());

        Assert.Equal(["/v1/home", "/v1/getPlayer", "/v1/getPresent"], _server.Paths);
        Assert.Equal(2, PlayerUtilities.PresentBoxCount);
    }
}
