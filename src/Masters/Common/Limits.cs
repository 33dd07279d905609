namespace Orvel.Masters;

/// <summary>Bounds that the game and its server both keep to.</summary>
public static class Limits
{
    public const int Rarity = 5;
    public const int Favorability = 100;
    public const int EquipmentRank = 10;

    /// <summary>With this many pieces of equipment of one category no quest starts.</summary>
    public const int EquipmentOfOneCategory = 950;

    /// <summary>Shops sell until the player has this many: what battles bring afterwards still has room.</summary>
    public const int EquipmentFromShops = 900;

    public const int Formations = 10;
    public const int PartyMembers = 6;

    /// <summary>Whom one player can follow at the same time.</summary>
    public const int Follows = 50;
}
