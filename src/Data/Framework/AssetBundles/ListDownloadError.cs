namespace Orvel.Game;

/// <summary>Why a list of bundles could not be taken over.</summary>
public enum ListDownloadError
{
    LudriaNotReady = 0,
    AlreadyDownloading = 1,
    FailedToDownload = 2,
    FailedToStoreDownloadedAssetBundleList = 3,

    /// <summary>No honest server has written it.</summary>
    NotCointainedInRuntimeManifestOrOther = 4,
}
