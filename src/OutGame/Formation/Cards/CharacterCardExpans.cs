/*
 * Sums the status of a party: what each card has with its equipment, plus what the player's
 * crystals add for each character.
 */
using Orvel.Game;
using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

/// <summary>What several cards are and wear together.</summary>
public static class CharacterCardExpans
{
    /// <summary>With equipment and crystals.</summary>
    public static Status GetTotalStatus(this IEnumerable<CharacterCard> cards)
    {
        // Copied first because the cards are walked twice, and a lazy sequence would run again.
        CharacterCard[] all = [.. cards];
        return all.GetSum() + GetTotalCrystalsBuffs(all.Select(card => card.DATA));
    }

    public static Status GetTotalCrystalsBuffs(this IEnumerable<CharacterCardData?> characters)
    {
        var crystals = CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values);
        return characters.Aggregate(Status.Zero, (sum, character) => sum + CrystalBuffModel.GetCrystalsBuffs(character, crystals));
    }
}
