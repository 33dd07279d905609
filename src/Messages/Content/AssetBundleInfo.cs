namespace Orvel.Messages;

/// <summary>A pack of the content: files that are needed together.</summary>
/// <param name="bundleName">Where it lies beside the list.</param>
/// <param name="assetNames">The first one tells by its id what the pack is good for; the others are its files.</param>
/// <param name="dependsBundleNames">What must be there before it is used.</param>
/// <param name="crc">Differs when the files do.</param>
/// <param name="hash">32 hexadecimal digits: the same for the same files.</param>
/// <param name="size">In bytes.</param>
public sealed record AssetBundleInfo(string bundleName, string[] assetNames, string[] dependsBundleNames, uint crc, string hash, long size)
{
    public static bool IsEmpty(AssetBundleInfo? info) => info is not { size: not 0, assetNames.Length: > 0, bundleName.Length: > 0 };
}
