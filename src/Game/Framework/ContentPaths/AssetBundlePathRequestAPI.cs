/*
 * Describes the request for the bundle list: the query names the platform and a fixed sv, and the
 * response pairs bundle names with urls, which may be null.
 */
namespace Orvel.Game;

/// <summary>Asks for the list of the content's bundles.</summary>
public sealed class AssetBundlePathRequestAPI(string apiFullPath) : APIRequestBase(apiFullPath)
{
    public sealed class Reqest : ReqestBase
    {
        public override string requestData => $"target={ApiCrypto.GetPlatformName()}&sv=dev1";
    }

    public sealed record Response(string? url, BundleData[]? assetBundles);

    public sealed record BundleData(string bundleName, string? url);
}
