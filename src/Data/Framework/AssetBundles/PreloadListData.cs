namespace Orvel.Game;

/// <summary>A preload list as a data file of the content.</summary>
public sealed class PreloadListData
{
    public string listName = "";
    public List<string> preloadAssetBundleList = [];
}
