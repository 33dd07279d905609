/*
 * Sends the two requests for lists, that of the content and that of the sounds, to a fake server
 * and checks what they make of its answers. The first test scripts a status for each attempt and
 * compares the error and the number of attempts, the second checks that the fields of the JSON
 * arrive.
 */
using Orvel.Messages;

namespace Orvel.Game.Tests.Api;

public sealed class ContentPathTests : GameTest, IDisposable
{
    private readonly FakeServer _server = new();

    public void Dispose() => _server.Dispose();

    /// <param name="answers">Statuses of the server, one an attempt; 0 cuts the connection.</param>
    [Theory]
    [InlineData(new[] { 200 }, DefineNetwork.ErrorCode.none)]
    [InlineData(new[] { 0, 0, 200 }, DefineNetwork.ErrorCode.none)]
    [InlineData(new[] { 0, 0, 0 }, DefineNetwork.ErrorCode.NetworkError)]
    [InlineData(new[] { 404 }, DefineNetwork.ErrorCode.FatalError)]
    public void Asks_again_only_when_nobody_answers(int[] answers, DefineNetwork.ErrorCode error)
    {
        // The request being answered is already counted, so the first attempt takes answers[0].
        _server.Answer = _ => (answers[_server.Requests.Count - 1], """{"version":"1","assetBundles":[{"bundleName":"a","size":5}]}""");
        var request = new AssetBundlePathRequestAPI(ApiCrypto.ApiBaseAddress + "list.json");

        var list = Run(request.Request<AssetBundleList>());

        Assert.Equal(error, request.error);
        // Shows both sides of the rule: 0, 0, 200 needs all three attempts, while 404 is an answer
        // and ends it after one.
        Assert.Equal(answers.Length, _server.Requests.Count);
        // The pattern is also false for null, so a failed request must not hand out the list that
        // came with the 404.
        Assert.Equal(error == DefineNetwork.ErrorCode.none, list?.assetBundles is [{ bundleName: "a", size: 5 }]);
    }

    [Fact]
    public void The_list_of_the_sounds_is_read_like_that_of_the_content()
    {
        _server.Answer = _ => (200, """{"url":"sounds/","assetBundles":[{"bundleName":"voices","size":5}]}""");
        var request = new AudioPathRequestAPI();
        // This request is told its full address, here one on the fake server, before it is sent.
        request.SetApiFullPath(ApiCrypto.ApiBaseAddress + "sounds.json");

        var list = Run(request.Request<AudioPathRequestAPI.Response>(new AudioPathRequestAPI.Reqest()));

        Assert.Equal("sounds/", list?.url);
        Assert.Equal(new AudioPathRequestAPI.BundleData("voices", null), Assert.Single(list!.assetBundles!));
    }
}
