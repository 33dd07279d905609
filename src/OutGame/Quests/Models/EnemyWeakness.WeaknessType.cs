namespace Orvel.OutGame;

public readonly partial record struct EnemyWeakness
{
    public enum WeaknessType
    {
        None = 0,

        /// <summary>The enemies are weak against it.</summary>
        Weak = 1,

        /// <summary>The enemies are strong against it.</summary>
        Strong = 2,
    }
}
