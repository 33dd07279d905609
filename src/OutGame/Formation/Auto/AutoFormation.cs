using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.FormationSet;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.Game.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Puts together the strongest party that the player can have.</summary>
public static partial class AutoFormation
{
    /// <summary>The best characters, the best one first; of equals the one that came last. Where there are too few, places stay empty.</summary>
    public static FormationSlotData[] GetCharacters(IReadOnlyDictionary<long, CharacterCardData> characters, CharacterOption option, int needLength)
    {
        var members = new FormationSlotData[needLength];
        CharacterCardData[] best = [.. characters.Values.OrderByDescending(option.WeightOf).ThenByDescending(static x => x.userID).Take(needLength)];
        for (var slot = 0; slot < needLength; slot++)
            members[slot] = new() { chara = best.ElementAtOrDefault(slot) };
        return members;
    }

    /// <summary>Gives each member the best that he can wear of what those before him have left.</summary>
    public static void SetEquipments(FormationSlotData[] targets, IReadOnlyCollection<ItemIconData> equipment)
    {
        var left = EquipCategoryModel<ItemIconData>.GetFilterCategoryLists(equipment, static x => x.equipCategory);
        foreach (var member in targets)
        {
            member.equipDatas = member.chara is not { } wearer ? default : left.GetCast(pieces =>
            {
                var best = pieces.Where(x => CharacterCardData.CanEquiping(wearer, x)).MaxBy(x => (WeightOf(x, wearer), x.userItemID));
                if (best != null)
                    pieces.Remove(best);
                return best;
            });
        }
    }

    /// <summary>How much a piece is worth to a character: more if it shares his attribute, and for each ability that is open.</summary>
    private static int WeightOf(ItemIconData piece, CharacterCardData wearer)
    {
        var percent = 100;
        if (MasterDataStore.Instance.GetEquipmentData(piece.masterID) is not { } master)
            Log.Error("マスターが無い");
        else
        {
            if (piece.attribute == wearer.attribute)
                percent += master.attr_match_bonus;
            foreach (var (slot, bonus) in (master.subslot_opened_bonus ?? []).Take(piece.itemEffectIDs?.Length ?? 0).Index())
            {
                if (piece.itemEffectIDs![slot] != 0 && piece.itemlevel >= master.SubSlotOpenRank(slot))
                    percent += bonus;
            }
        }
        return (int)(((IBaseStatus)piece).Status.totalPower * (percent / 100f));
    }
}
