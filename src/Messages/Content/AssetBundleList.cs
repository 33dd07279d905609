namespace Orvel.Messages;

/// <summary>All files of the packed content that clients use.</summary>
public sealed record AssetBundleList(AssetBundleInfo[] assetBundles)
{
    public const string FileName = "OrvelAssetBundle.json";

    /// <summary>The folders of the content that clients use.</summary>
    public static readonly string[] Folders = ["art", "skeletons", "sounds", "texts"];

    /// <summary>Describes the content in a folder, in the order of the names.</summary>
    public static AssetBundleList Of(string contentFolder)
    {
        var files = Folders.Select(folder => Path.Combine(contentFolder, folder))
            .Where(Directory.Exists)
            .SelectMany(static folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            .Where(static file => !Path.GetFileName(file).StartsWith('.'));
        return new AssetBundleList([.. files.AsParallel().Select(Describe).OrderBy(static x => x.bundleName, StringComparer.Ordinal)]);

        AssetBundleInfo Describe(string file)
        {
            var content = File.ReadAllBytes(file);
            return new AssetBundleInfo(Path.GetRelativePath(contentFolder, file).Replace('\\', '/'), AssetBundleInfo.HashOf(content), content.Length);
        }
    }
}
