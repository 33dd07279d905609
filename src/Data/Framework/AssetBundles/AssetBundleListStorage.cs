using System.Buffers;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>The lists of bundles in use, by identity, and what can be looked up in them. An earlier list comes first.</summary>
public sealed class AssetBundleListStorage
{
    private const int HashLength = 32;

    private static readonly SearchValues<char> HexadecimalDigits = SearchValues.Create("0123456789abcdef");

    private readonly OrderedDictionary<string, AssetBundleList> storage = [];
    private Dictionary<string, Uri> bundleNameAndDownloadUrlDict = [];

    /// <summary>Takes a list over, in the place of an earlier one of its name, and answers which bundle holds each asset.</summary>
    /// <exception cref="InvalidDataException">It is unfinished, or no honest server has written it. The earlier one stays.</exception>
    public OrderedDictionary<string, string> Update(AssetBundleList list, Uri address)
    {
        Check(list);
        storage[list.identity] = list;
        bundleNameAndDownloadUrlDict = All.ToDictionary(static x => x.bundleName, x => new Uri(address, string.Join('/', x.bundleName.Split('/').Select(Uri.EscapeDataString))));
        var assets = new OrderedDictionary<string, string>();
        foreach (var bundle in All)
            foreach (var asset in bundle.assetNames)
                assets[asset] = bundle.bundleName;
        return assets;
    }

    public AssetBundleInfo? AssetBundleInfoFromBundleName(string name) => All.FirstOrDefault(x => x.bundleName == name && !AssetBundleInfo.IsEmpty(x));

    public Dictionary<string, AssetBundleInfo> GetIndexedAssetBundleInfo() => All.ToDictionary(static x => x.bundleName);

    public string[] WholeBundleNames() => [.. All.Select(static x => x.bundleName)];

    /// <summary>Bytes of these bundles together.</summary>
    public long AssetBundleWeightFromBundleNames(IEnumerable<string> names)
    {
        var wanted = names.ToHashSet();
        return All.Where(x => wanted.Contains(x.bundleName)).Sum(static x => x.size);
    }

    public Uri? GetAssetBundleUrl(string name) => bundleNameAndDownloadUrlDict.GetValueOrDefault(name);

    public AssetBundleList? GetListByIdentity(string identity) => storage.GetValueOrDefault(identity);

    public string CurrentAssetBundleListInfos() => string.Join(", ", storage.Values.Select(static x => $"list:{x.identity} ver:{x.version}"));

    private IEnumerable<AssetBundleInfo> All => storage.Values.SelectMany(static x => x.assetBundles);

    /// <summary>Hashes and the identity become names of files, so they must not lead anywhere else.</summary>
    private static void Check(AssetBundleList list)
    {
        if (list is not { identity.Length: > 0, version.Length: > 0, assetBundles: not null } || Path.GetFileName(list.identity) != list.identity || list.identity.StartsWith('.'))
            throw new InvalidDataException("The list of the content is unfinished.");
        if (list.assetBundles.FirstOrDefault(static x => !IsWhole(x)) is { } fault)
            throw new InvalidDataException($"The list of the content describes '{fault.bundleName}' wrongly.");
        if (list.assetBundles.DistinctBy(static x => x.bundleName).Count() < list.assetBundles.Length)
            throw new InvalidDataException("The list of the content names a bundle twice.");
    }

    private static bool IsWhole(AssetBundleInfo? x) =>
        !AssetBundleInfo.IsEmpty(x) && x is { size: > 0, dependsBundleNames: not null, hash.Length: HashLength }
        && !x.hash.AsSpan().ContainsAnyExcept(HexadecimalDigits) && !x.assetNames.Contains(null);
}
