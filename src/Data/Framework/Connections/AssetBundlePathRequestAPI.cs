namespace Orvel.Game;

/// <summary>Asks for the list of the content.</summary>
public sealed class AssetBundlePathRequestAPI(string apiFullPath = "") : APIRequestBase(apiFullPath)
{
    /// <summary>Says what the list is for.</summary>
    public sealed class Reqest : ReqestBase
    {
        public string m_build_type { get; init; } = "Android";

        public string m_sv { get; init; } = "dev1";

        public override string requestData => $"target={m_build_type}&sv={m_sv}";
    }

    public sealed record Response(string? url, BundleData[]? assetBundles);

    public sealed record BundleData(string? bundleName, string? url);
}
