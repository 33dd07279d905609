namespace Orvel.InGame;

/// <summary>What the enemies' actions of one phase share: each may lengthen the wait and set the structure moving.</summary>
public sealed class EnemyAction
{
    /// <summary>Seconds until an action's show has passed.</summary>
    public float enemyAttackWait { get; set; }

    /// <summary>A disturbance has moved blocks, so the structure must settle again.</summary>
    public bool isReCheckRigidMove { get; set; }

    /// <summary>How many have acted before.</summary>
    public int characountForDelay { get; set; }

    internal bool hasAnybodyActed { get; set; }
}
