using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A place for a character on a screen.</summary>
[Serializable]
public sealed class OutGame_MiniCharaSkeletonSettingData
{
    /// <summary>Where the character stands; its scale is the character's too.</summary>
    public SceneObject anchor = null!;

    /// <summary>Looks to the left.</summary>
    public bool flip;

    public string idleMotion = "idle";
}
