/*
 * Numbers battle phases; None is −1, because zero, the default, is already PlayerOperatable.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum PhaseType
    {
        None = -1,
        PlayerOperatable = 0,
        BlockFalling = 1,
        NormalAttack = 2,
        GenerateDisturbObjectPhase = 3,
        EnemyPhase = 4,
    }
}
