namespace Orvel.Game;

/// <summary>Which assets the story scenes need.</summary>
[Serializable]
public sealed class NeedScenarioList
{
    private List<ScenarioNeedData> scenarioNeedDataList = [];

    public List<ScenarioNeedData> getList => scenarioNeedDataList;
}
