namespace Orvel.Game;

/// <summary>A list of bundles that the game uses, and its version on this machine.</summary>
public sealed record AssetBundleListInfo(string listIdentity, string listDownloadUrl, string listVersion);
