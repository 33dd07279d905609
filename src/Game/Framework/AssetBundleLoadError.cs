/*
 * Names the reasons that AssetBundleManager gives its failed callbacks.
 */
namespace Orvel.Game;

public enum AssetBundleLoadError
{
    Undefined = 0,
    AssetLoadFailed = 5,
}
