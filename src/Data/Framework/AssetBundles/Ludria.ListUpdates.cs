using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A server can tell with any answer that it has newer content: "OrvelAssetBundle:2".</summary>
public static partial class Ludria
{
    /// <summary>Asked before a newer list takes the place of the present one.</summary>
    public static Func<string, string, bool> ShouldUpdateToNewAssetBundleList { get; set; } = static (_, _) => true;

    /// <summary>Pieces without a version say nothing.</summary>
    public static KeyValuePair<string, string>[] GetListIdentityAndNewVersionDescriptions(string versions) =>
        [.. versions.Split(',').Select(static x => x.Split(':')).Where(static x => x.Length > 1).Select(static x => KeyValuePair.Create(x[0], x[1]))];

    /// <summary>Takes over the lists that are newer than those in use. One that cannot be had changes nothing.</summary>
    private static async Task UpdateAssetBundleLists(string versions)
    {
        foreach (var (identity, version) in GetListIdentityAndNewVersionDescriptions(versions))
        {
            if (State != AssetBundlesFeatureState.Ready || _assetBundleLoader.GetAssetBundleListByIdentity(identity) is not { } present
                || present.version == version || !ShouldUpdateToNewAssetBundleList(identity, version))
                continue;
            try { await AssetBundle_DownloadAssetBundleListFromUrlManually(AssetBundleManager.JsonUrlPath); }
            catch (ListDownloadException error) { Log.Warning(error.Message); }
        }
    }
}
