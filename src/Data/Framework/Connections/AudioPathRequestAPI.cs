/*
 * Reads JSON through its base class, starting from an empty address, so SetApiFullPath must be
 * called before Request.
 */
namespace Orvel.Game;

/// <summary>Asks for the list of the sounds.</summary>
public sealed class AudioPathRequestAPI() : APIRequestBase("")
{
    public sealed class Reqest : ReqestBase
    {
        public string m_version { get; init; } = "SV_1";
    }

    public sealed record Response(string? url, BundleData[]? assetBundles);

    public sealed record BundleData(string? bundleName, string? url);
}
