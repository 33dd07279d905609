namespace Orvel.InGame;

/// <summary>The places of a wave of so many enemies.</summary>
[Serializable]
public sealed class EnemyPositionLayout
{
    public List<EnemyPositionSettingData> Places = [];
}
