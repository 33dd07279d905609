using System.Text;
using Orvel.Messages;

namespace Orvel.Server.Tests;

public class WireTests
{
    [Theory]
    [InlineData("/updateClub", """{"club_master_id":""", 1)]
    [InlineData("/updateClub", "null", 1)]
    [InlineData("/updateClub", "", 1)]
    [InlineData("/sellEquipment", """{"equipment_ids":null}""", 1)]
    [InlineData("/sellEquipment", """{"equipment_ids":[1,1]}""", 1)]
    [InlineData("/powerUpCharacter", """{"method":"level-up","character_id":1,"exp":null,"item_list":[{"item_id":10050010,"quantity":-5}]}""", 1)]
    [InlineData("/powerUpCharacter", """{"method":"level-up","character_id":1,"exp":null,"item_list":[null]}""", 1)]
    [InlineData("/saveFormation", """{"formation":[null],"support_character":null}""", 1)]
    [InlineData("/secretWord", """{"secret_word":"\ud800"}""", 1)]
    [InlineData("/updatePlayer", """{"player_name":5}""", 1)]
    [InlineData("/prepareQuest", """{"quest_master_id":99999999999,"formation_no":1}""", 1)]
    [InlineData("/exchangeItems", """{"exchange_ids":[1,2],"quantities":[1]}""", 1)]
    [InlineData("/getQuestLog", """{"quest_log_id":1}""", 1)]
    [InlineData("/noSuchPath", "{}", 1)]
    public async Task Refuses_what_makes_no_sense_and_changes_nothing(string path, string body, int code)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var before = await player.State();

        var refusal = await Assert.ThrowsAsync<RefusedException>(() => player.Answer(player.Call(path, Encoding.UTF8.GetBytes(body))));

        Assert.Equal((400, code), (refusal.Status, refusal.Code));
        Assert.Equal(before, await player.State());
    }

    [Fact]
    public async Task Refuses_calls_that_are_altered_outdated_foreign_or_too_large()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var body = MessageJson.Write(new GetPlayerRequest(player: true));

        await Refused(4, call => Replace(call, "X-Quvex-Request-Hash", new string('0', 64)));
        await Refused(4, call => call.Content = new ByteArrayContent(MessageJson.Write(new GetPlayerRequest(item: true))));
        await Refused(4, call => Replace(call, "X-Quvex-Session-Token", "made up"));
        await Refused(1, call => call.Headers.Add("Origin", "http://example.com"));
        await Refused(1, call =>
        {
            call.Headers.ExpectContinue = true;
            call.Content = new ByteArrayContent(new byte[2 << 20]);
        });

        using var stranger = new TestPlayer(server.Address, server.Clock);
        Assert.Equal(12, (await Assert.ThrowsAsync<RefusedException>(() => stranger.Answer(stranger.Call("/time", [])))).Code);
        await stranger.Enter();
        Assert.Equal(3, (await Assert.ThrowsAsync<RefusedException>(stranger.State)).Code);

        async Task Refused(int code, Action<HttpRequestMessage> spoil)
        {
            var call = player.Call("/getPlayer", body);
            spoil(call);
            Assert.Equal(code, (await Assert.ThrowsAsync<RefusedException>(() => player.Answer(call))).Code);
        }

        static void Replace(HttpRequestMessage call, string header, string value)
        {
            call.Headers.Remove(header);
            call.Headers.Add(header, value);
        }
    }

    [Theory]
    [InlineData("", 10)]
    [InlineData("1.0.0", 10)]
    [InlineData("99.0.0", 11)]
    public async Task Programs_of_another_release_learn_who_has_to_update(string version, int code)
    {
        await using var server = await TestServer.Start();
        using var player = new TestPlayer(server.Address, server.Clock) { AppVersion = version };
        Assert.Equal(code, (await Assert.ThrowsAsync<RefusedException>(player.Enter)).Code);
    }

    [Theory]
    [InlineData("/cdn/assets/1/Android/../../../../server.json")]
    [InlineData("/cdn/assets/1/Android/%2e%2e/masters/QuestMaster.json")]
    [InlineData("/cdn/assets/1/Android/..%2fmasters%2fQuestMaster.json")]
    [InlineData("/webview/..%2f..%2fREADME")]
    [InlineData("/webview")]
    [InlineData("/")]
    public async Task Hands_out_no_file_beside_the_content(string path)
    {
        await using var server = await TestServer.Start();
        using var line = await RawConnection.Open(server.Address);
        Assert.StartsWith("HTTP/1.1 404", await line.Get(path));
    }

    [Fact]
    public async Task A_mistyped_address_does_not_open_the_server_to_everyone()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-address-");
        var settings = new ServerSettings { DataFolder = folder.FullName, ContentFolder = TestServer.ContentFolder };

        await Assert.ThrowsAsync<IOException>(() => GameServer.StartAsync(settings with { Door = new Uri("https://nowhere:0") }));
        await using (var server = await GameServer.StartAsync(settings with { Door = new Uri("https://localhost:0") }))
            Assert.Equal("127.0.0.1", server.Door!.Host);
        folder.Delete(recursive: true);
    }
    /// <summary>As with two copies of one folder, which both remember the same port.</summary>
    [Fact]
    public async Task Where_its_port_is_taken_a_server_starts_at_a_free_one()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-port-");
        await using (var first = await TestServer.Start())
        await using (var second = await GameServer.StartAsync(new ServerSettings { DataFolder = folder.FullName, ContentFolder = TestServer.ContentFolder, Port = first.Address.Port }))
            Assert.NotEqual(first.Address.Port, second.Address.Port);
        folder.Delete(recursive: true);
    }
}
