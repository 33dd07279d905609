using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What loads do when they fail and nobody can help: they say so in the log.</summary>
public static class LoadFailure
{
    public static void Write(string assetName, AssetBundleLoadError error, string message, LudriaStatus status) =>
        Log.Error($"アセットの読み込み 失敗\n\n{assetName}\n\n{error}\n\n{message}\n\n{status}");
}
