/*
 * Pins the request hash to two known results: one with a token and a JSON body, one with an empty
 * token and a null body, both at timestamp 1700000000.
 */
using System.Text;

namespace Orvel.Messages.Tests;

public class RequestHashTests
{
    [Theory]
    [InlineData("tok", "/getPlayer", """{"a":1}""", "e37c5d561670dc1b0fa9c94b1e13d9e40e4f7030ddf78426839fae331ecf2217")]
    [InlineData("", "/masters", null, "0513bbf2609136c15b85f233aabeac569c54c93345ce9e261e2e8b13c9aea3c4")]
    public void Covers_token_path_body_and_timestamp(string token, string path, string? body, string hash) => Assert.Equal(
        hash,
        RequestHashBuilder.Calculate(token, path, body is null ? null : Encoding.UTF8.GetBytes(body), "1700000000"));
}
