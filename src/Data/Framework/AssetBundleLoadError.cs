namespace Orvel.Game;

/// <summary>Why an asset could not be had.</summary>
public enum AssetBundleLoadError
{
    Undefined = 0,

    /// <summary>There is no such asset.</summary>
    NotContained = 2,

    AssetLoadFailed = 5,

    /// <summary>There is one, but it is of another type.</summary>
    NullAssetFound = 6,
}
