/*
 * Pairs a story id with a list of asset names that starts empty.
 */
namespace Orvel.Game;

[Serializable]
public sealed class ScenarioNeedData
{
    public int ScenarioStoryID;
    public List<string> Assetnames = [];
}
