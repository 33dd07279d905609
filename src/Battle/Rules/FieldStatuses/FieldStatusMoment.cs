namespace Orvel.InGame;

/// <summary>The moments of a turn; each field status loses a turn at one of them.</summary>
public enum FieldStatusMoment
{
    BlockStable,
    SpawnBlock,
    SkillAttackEnd,

    /// <summary>Between the party's attack and the enemies'.</summary>
    BeforeEnemies,

    /// <summary>The enemies have acted.</summary>
    BattleEnd,
}
