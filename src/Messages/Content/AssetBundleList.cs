using System.Text.Json.Serialization;

namespace Orvel.Messages;

/// <summary>All packs of a server's content.</summary>
/// <param name="identity">The name under which clients keep it.</param>
/// <param name="target">What it was made for.</param>
public sealed record AssetBundleList(string identity, string target, string version, AssetBundleInfo[] assetBundles)
{
    public const string Identity = "OrvelAssetBundle", FileName = Identity + ".json";

    [JsonIgnore]
    public bool Exists => (identity, target, version) is ({ Length: > 0 }, { Length: > 0 }, { Length: > 0 }) && assetBundles is { Length: > 0 };
}
