namespace Orvel.Server.Content;

/// <summary>How much stamina a player can have, and what the recoveries bring that use no item.</summary>
sealed record StaminaContent(int AtFirst, int PerRank, int FreeRecovery, int OrbRecovery, int OrbRecoveryCost)
{
    public int Maximum(int rank) => AtFirst + PerRank * (rank - 1);
}
