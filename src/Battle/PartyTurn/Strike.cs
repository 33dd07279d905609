namespace Orvel.InGame;

/// <summary>One strike of the party: its damage, who leads, and what comes back.</summary>
internal sealed class Strike(CalcData data)
{
    /// <summary>One for each member who strikes.</summary>
    public List<MiniCharaSkelController.DamageData> Records => data.CharacterDamageDataList;

    public EnemyManager? Target => data.Target;

    /// <summary>To the target.</summary>
    public int TotalDamage => data.TotalDamage;

    /// <summary>To all enemies that it meets.</summary>
    public int DamageToAll => data.TotalDamage + data.DamageToOthers;

    public int TotalAttackDamage => data.TotalAttackDamage;

    /// <summary>Hit points that the reflection takes from the party, and the member who causes it.</summary>
    public int ReflectedDamage { get; set; }
    public int ReflectedMember { get; set; }

    /// <summary>Every record tells the damage of the whole strike too.</summary>
    public void ShareTotals()
    {
        foreach (var record in Records)
        {
            record.totalDamage = data.TotalAttackDamage;
            record.totalTrickDamage = data.TotalTrickDamage;
            record.totalOverKillDamage = data.OverKillDamage;
            record.totalDamageTextType = data.DamageTextType;
        }
    }
}
