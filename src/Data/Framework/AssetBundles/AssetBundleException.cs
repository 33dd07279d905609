namespace Orvel.Game;

/// <summary>The content of a server could not be had.</summary>
public sealed class AssetBundleException(string message, DefineNetwork.ErrorCode code, Exception? inner = null) : Exception(message, inner)
{
    /// <summary>Only a missing connection is worth another attempt.</summary>
    public DefineNetwork.ErrorCode Code { get; } = code;
}
