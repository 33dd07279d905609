using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>The content that the game uses. It starts with what was shipped.</summary>
public sealed record RuntimeManifestObject(AssetBundleListInfo[] resourceInfos)
{
    public RuntimeManifestObject()
        : this([new AssetBundleListInfo(AssetBundleList.Identity, Folders.Content, "V_0")])
    {
    }

    /// <summary>Takes over what is stored of the lists that the game still uses.</summary>
    public RuntimeManifestObject UpdateFromStored(RuntimeManifestObject stored) =>
        new([.. resourceInfos.Select(own => Array.Find(stored.resourceInfos, x => x.listIdentity == own.listIdentity) ?? own)]);

    public override string ToString() =>
        "AssetBundleListInfos:" + string.Join(",\n", resourceInfos.Select(static x => $"listIdentity:{x.listIdentity} listDownloadUrl:{x.listDownloadUrl} listVersion:{x.listVersion}"));
}
