using Orvel.Game;
using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

/// <summary>What several cards are and wear together.</summary>
public static class CharacterCardExpans
{
    private const int HashesOfACard = 103;

    /// <summary>With equipment and crystals.</summary>
    public static Status GetTotalStatus(this IEnumerable<CharacterCard> cards)
    {
        CharacterCard[] all = [.. cards];
        return all.GetSum() + GetTotalCrystalsBuffs(all.Select(card => card.DATA));
    }

    public static Status GetTotalCrystalsBuffs(this IEnumerable<CharacterCardData?> characters)
    {
        var crystals = CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values);
        return characters.Aggregate(Status.Zero, (sum, character) => sum + CrystalBuffModel.GetCrystalsBuffs(character, crystals));
    }

    /// <summary>Where each piece of equipment is worn; <see cref="ReadAssignedItemHash_ToCharaSlotNo"/> reads it.</summary>
    public static Dictionary<long, int> ToAssignedItemHash(this IEnumerable<CharacterCard> cards)
    {
        var hashes = new Dictionary<long, int>();
        foreach (var (place, card) in cards.Index())
        {
            foreach (var (category, icon) in card.ITEMS.Index())
            {
                if (icon.DATA is { userItemID: > 0 } piece)
                    hashes.TryAdd(piece.userItemID, HashesOfACard * place + category);
            }
        }
        return hashes;
    }

    public static int CreateAssignedItemHash_ToEquipmentSlot(int formationIndex, DefineEtc.EQUIP_CATEGORY category) => formationIndex * ((int)category + 99);

    public static int ReadAssignedItemHash_ToCharaSlotNo(int hash) => hash / 100;

    /// <summary>Who wears each piece of equipment.</summary>
    public static Dictionary<long, CharacterCardData> ToAssignedHash(this IEnumerable<CharacterCard> cards)
    {
        var wearers = new Dictionary<long, CharacterCardData>();
        foreach (var card in cards)
        {
            foreach (var icon in card.ITEMS)
            {
                if (card.DATA is { userID: not 0 } wearer && icon.DATA is { userItemID: not 0 } piece)
                    wearers[piece.userItemID] = wearer;
            }
        }
        return wearers;
    }
}
