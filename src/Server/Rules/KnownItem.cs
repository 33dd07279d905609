namespace Orvel.Server.Rules;

/// <summary>Items that the rules themselves name.</summary>
static class KnownItem
{
    public const int Coin = 1000;
    public const int EquipmentMaterial = 10000120;
    public const int SoulPiece = 10040010;

    /// <summary>The kinds of orb in the order in which they are spent; the last was paid for.</summary>
    public static readonly int[] Orbs = [10010030, 10010020, PaidOrb];

    public const int PaidOrb = 10010010;
}
