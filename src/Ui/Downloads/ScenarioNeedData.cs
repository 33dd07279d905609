namespace Orvel.Game;

[Serializable]
public sealed class ScenarioNeedData
{
    /// <summary>The quest area.</summary>
    public int ScenarioStoryID;

    /// <summary>Parts of the names of assets and sounds.</summary>
    public List<string> Assetnames = [];
}
