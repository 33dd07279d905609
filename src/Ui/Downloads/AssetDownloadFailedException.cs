namespace Orvel.Game;

/// <summary>The bundles of a batch download could not be had; the message is the name of the network's error code.</summary>
public sealed class AssetDownloadFailedException(string message) : Exception(message);
