using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The gate in the sky: the stones come as soon as it is open.</summary>
public sealed class GachaEffect_Cut04 : Component
{
    public bool bReadyToDissolve { get; private set; }

    /// <summary>An event of its clip.</summary>
    public void GachaDirection_005AnimationStart() => bReadyToDissolve = true;
}
