using System.Globalization;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Orvel.Messages;

/// <summary>
/// How the content travels: texts and drawings that every screen needs in a few packs, every figure and every land in one of its
/// own. A pack is a zip archive; its hash is that of its files, whoever has packed them.
/// </summary>
public static class ContentPacks
{
    /// <summary>The beginning of all names by which the game asks for content.</summary>
    private const string Root = "Assets/ToDoToAssetBandle/";

    private const int HashLength = 16;

    private static readonly string[] Folders = ["art", "skeletons", "sounds", "stories", "texts"];

    /// <summary>Describes the content in a folder, in the order of the names.</summary>
    public static AssetBundleList Of(string contentFolder, string version)
    {
        var packs = FilesOf(contentFolder)
            .Select(file => Path.GetRelativePath(contentFolder, file).Replace('\\', '/'))
            .GroupBy(PackOf)
            .ToList();
        return new AssetBundleList(AssetBundleList.Identity, "Android", version,
            [.. packs.AsParallel().Select(pack => Describe(contentFolder, pack.Key, [.. pack.Order(StringComparer.Ordinal)])).OrderBy(static x => x.bundleName, StringComparer.Ordinal)]);
    }

    /// <summary>Another number whenever a file was written since.</summary>
    public static int StateOf(string contentFolder)
    {
        var state = new HashCode();
        foreach (var file in FilesOf(contentFolder).Order(StringComparer.Ordinal))
            state.Add((file, File.GetLastWriteTimeUtc(file)));
        return state.ToHashCode();
    }

    /// <summary>The hash of a pack whose files lie in a folder of their own.</summary>
    public static string HashOf(string folder) => HashOf(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        .Select(file => (Name: Path.GetRelativePath(folder, file).Replace('\\', '/'), Content: File.ReadAllBytes(file)))
        .OrderBy(static x => x.Name, StringComparer.Ordinal));

    /// <summary>Whether the files of a pack still lie in the content's folder as they were described.</summary>
    public static bool IsIn(string contentFolder, AssetBundleInfo pack) => Find(contentFolder, pack) != null;

    /// <summary>Packs the files of a content's folder that belong together; none when they are no longer those that were described.</summary>
    public static byte[]? Write(string contentFolder, AssetBundleInfo pack)
    {
        if (Find(contentFolder, pack) is not { } files)
            return null;
        var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
            foreach (var (name, content) in files)
            {
                using var entry = archive.CreateEntry(name, CompressionLevel.NoCompression).Open();
                entry.Write(content);
            }
        return bytes.ToArray();
    }

    /// <summary>The files of a pack that has arrived.</summary>
    /// <exception cref="InvalidDataException">They are not those that the list has promised.</exception>
    public static IReadOnlyList<(string Name, byte[] Content)> Read(byte[] bytes, AssetBundleInfo pack)
    {
        using var archive = new ZipArchive(new MemoryStream(bytes));
        if (archive.Entries.Sum(static x => x.Length) != pack.size)
            throw new InvalidDataException($"{pack.bundleName} has another size than promised.");
        var files = archive.Entries.Select(Read).OrderBy(static x => x.Name, StringComparer.Ordinal).ToList();
        return HashOf(files) == pack.hash ? files : throw new InvalidDataException($"{pack.bundleName} is damaged.");
    }

    private static IEnumerable<string> FilesOf(string contentFolder) => Folders.Select(folder => Path.Combine(contentFolder, folder))
        .Where(Directory.Exists)
        .SelectMany(static folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        .Where(static file => !Path.GetFileName(file).StartsWith('.') && !file.EndsWith(".log"));

    private static List<(string Name, byte[] Content)>? Find(string contentFolder, AssetBundleInfo pack)
    {
        try
        {
            var files = Read(contentFolder, pack.assetNames[1..]);
            return HashOf(files) == pack.hash ? files : null;
        }
        catch (IOException) { return null; }
    }

    private static List<(string Name, byte[] Content)> Read(string contentFolder, string[] names) =>
        [.. names.Select(name => (name, File.ReadAllBytes(Path.Combine(contentFolder, name))))];

    private static (string Name, byte[] Content) Read(ZipArchiveEntry entry)
    {
        var content = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(content);
        return (entry.FullName, content);
    }

    private static (string Pack, string Asset) PackOf(string file) => file.Split('/') switch
    {
        ["sounds", ..] => ("sounds", "Sounds"),
        ["texts" or "skeletons" or "stories", ..] or ["art", "sprites.index"] => ("texts", "Texts"),
        ["art", "figures", var page] => OfFigure(BaseOf(page)),
        ["art", "backgrounds", var page] when int.TryParse(BaseOf(page).Replace("land_", ""), out var land) => ($"lands/{land}", $"InGameParts/BG/{land:D4}/BGImage{land:D4}"),
        ["art", var page] => ($"art/{BaseOf(page)}", $"Atlas/{BaseOf(page)}"),
        [.. var folders, _] => (string.Join('/', folders), string.Join('/', folders)),
        _ => throw new ArgumentException($"'{file}' lies in no folder of the content.", nameof(file)),
    };

    /// <summary>Characters are called by their number, which has eight digits; enemies by their land and their place there, which tables tell in six.</summary>
    private static (string Pack, string Asset) OfFigure(string id) =>
        ($"figures/{id}", id.Length == 3 && int.TryParse(id, out var enemy)
            ? $"InGameParts/Enemys/Enemy_{enemy / 100 * 100000 + enemy % 100 * 10:D9}"
            : $"InGameParts/CharaPrefabs/CharaPanelPrefab_0{id}");

    /// <summary>What a page of sprites is called before its size and number.</summary>
    private static string BaseOf(string page) => page.Split('@', '-')[0];

    private static AssetBundleInfo Describe(string contentFolder, (string Pack, string Asset) key, string[] names)
    {
        var files = Read(contentFolder, names);
        var hash = HashOf(files);
        var crc = uint.Parse(hash.AsSpan(0, 8), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new AssetBundleInfo(key.Pack, [Root + key.Asset, .. names], [], crc, hash, files.Sum(static x => (long)x.Content.Length));
    }

    private static string HashOf(IEnumerable<(string Name, byte[] Content)> files)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var (name, content) in files)
        {
            hash.AppendData(Encoding.UTF8.GetBytes($"{name}\n{content.Length}\n"));
            hash.AppendData(content);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, HashLength));
    }
}
