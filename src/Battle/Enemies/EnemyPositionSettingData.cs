using System.Numerics;

namespace Orvel.InGame;

/// <summary>A place where an enemy stands, from the middle of the enemies' canvas.</summary>
[Serializable]
public sealed class EnemyPositionSettingData
{
    public Vector2 BasePosition;
    public float StartScale = 1;
}
