namespace Orvel.Game;

/// <summary>Why an asset or its bundle could not be had.</summary>
public enum AssetBundleLoadError
{
    Undefined = 0,

    /// <summary>The server's list is not there yet.</summary>
    AssetBundleListIsNotReady = 1,

    /// <summary>There is no such asset.</summary>
    NotContained = 2,

    /// <summary>What has arrived is not what the list has promised.</summary>
    CrcMismatched = 3,

    DownloadFailed = 4,

    AssetLoadFailed = 5,

    /// <summary>There is one, but it is of another type.</summary>
    NullAssetFound = 6,

    /// <summary>The list names a bundle without describing it.</summary>
    NoAssetBundleFoundInList = 7,

    /// <summary>Something that the bundle needs could not be had.</summary>
    FailedToLoadDependentBundles = 8,

    NotContainedAssetBundle = 9,
}
