using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// The bundles on this machine: those that were shipped, and those that were fetched, each in a folder that is called by its
/// hash. So two servers share what they have in common.
/// </summary>
public static class AssetBundleCache
{
    private static readonly TimeSpan Kept = TimeSpan.FromDays(30);

    private static (string Folder, HashSet<string> Hashes) _shipped = ("", []);

    private static string Root => Path.Combine(Folders.Cache, "content");

    /// <summary>Learns what was shipped, which takes a moment.</summary>
    public static void Prepare()
    {
        if (_shipped.Folder != Folders.Content)
            _shipped = (Folders.Content, [.. ContentPacks.Of(Folders.Content, "").assetBundles.Select(static x => x.hash)]);
    }

    /// <summary>Drops bundles that the disk has damaged, so that they are fetched again. Reading them takes a moment.</summary>
    public static void DropDamaged()
    {
        if (Directory.Exists(Root))
            Directory.GetDirectories(Root).AsParallel().Where(static x => Path.GetExtension(x) == "" && ContentPacks.HashOf(x) != Path.GetFileName(x))
                .ForAll(SafeFile.DeleteFolder);
    }

    public static bool Has(AssetBundleInfo bundle) => IsShipped(bundle) || Directory.Exists(FolderOf(bundle));

    /// <summary>Keeps a bundle that has arrived, as a whole or not at all.</summary>
    /// <exception cref="InvalidDataException">It is not what the list has promised.</exception>
    public static void Add(AssetBundleInfo bundle, byte[] archive)
    {
        var fresh = Path.Combine(Root, $"{bundle.hash}.{Guid.NewGuid():N}");
        try
        {
            foreach (var (name, content) in ContentPacks.Read(archive, bundle))
            {
                var path = Path.GetFullPath(Path.Combine(fresh, name));
                if (!path.StartsWith(fresh + Path.DirectorySeparatorChar, StringComparison.Ordinal))
                    throw new InvalidDataException($"'{name}' is no file of the content.");
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.WriteAllBytes(path, content);
            }
            if (!Directory.Exists(FolderOf(bundle)))
                SafeFile.MoveFolder(fresh, FolderOf(bundle));
        }
        finally
        {
            SafeFile.DeleteFolder(fresh);
        }
    }

    /// <summary>Where the files of these bundles lie, or will lie, that are not the shipped ones. What nobody has used for long is forgotten.</summary>
    public static IReadOnlyList<string> Use(IEnumerable<AssetBundleInfo> bundles)
    {
        var folders = bundles.Where(static x => !IsShipped(x)).Select(FolderOf).ToList();
        foreach (var folder in folders.Where(Directory.Exists))
            Directory.SetLastWriteTimeUtc(folder, DateTime.UtcNow);
        if (Directory.Exists(Root))
            foreach (var old in Directory.GetDirectories(Root).Where(static x => Directory.GetLastWriteTimeUtc(x) < DateTime.UtcNow - Kept))
                SafeFile.DeleteFolder(old);
        return folders;
    }

    /// <summary>Forgets all that was fetched.</summary>
    public static void Clear() => SafeFile.DeleteFolder(Root);

    private static bool IsShipped(AssetBundleInfo bundle) => _shipped.Hashes.Contains(bundle.hash);

    private static string FolderOf(AssetBundleInfo bundle) => Path.Combine(Root, bundle.hash);
}
