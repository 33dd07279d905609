namespace Orvel.Server.Rules;

/// <summary>How likely a card is to show a character.</summary>
/// <param name="Chance">Of 1.</param>
sealed record GachaChance(int CharacterId, int Rarity, bool IsPickup, double Chance);
