namespace Orvel.Game;

/// <summary>What the stories of quest areas need besides what everybody has.</summary>
[Serializable]
public sealed class NeedScenarioList
{
    public List<ScenarioNeedData> scenarioNeedDataList = [];
}
