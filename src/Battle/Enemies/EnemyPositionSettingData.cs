using System.Numerics;

namespace Orvel.InGame;

/// <summary>A place where an enemy stands.</summary>
/// <param name="BasePosition">From the middle of the enemies' canvas.</param>
[Serializable]
public sealed class EnemyPositionSettingData
{
    public Vector2 BasePosition;
    public float StartScale = 1;
}
