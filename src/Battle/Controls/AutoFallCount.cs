using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The last seconds beside a block that will fall by itself.</summary>
public sealed class AutoFallCount : ParentForPositionOnlyObject
{
    /// <summary>One for each second; the first stands for none.</summary>
    private readonly List<SceneObject> CountObj = [];

    public void SetNum(int seconds)
    {
        for (var i = 0; i < CountObj.Count; i++)
            CountObj[i].IsOn = i == seconds;
    }
}
