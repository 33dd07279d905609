using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.FormationSet;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Puts a party together for the player.</summary>
public static partial class AutoFormation
{
    /// <summary>The best characters, the best one first; of equals the one that came last. Where there are too few, places stay empty.</summary>
    public static FormationSlotData[] GetCharacters(IReadOnlyDictionary<long, CharacterCardData> characters, CharacterOption option, int needLength)
    {
        var best = characters.Values.OrderByDescending(x => (option.WeightOf(x), x.userID)).ToArray();
        return [.. Enumerable.Range(0, needLength).Select(slot => new FormationSlotData { chara = best.ElementAtOrDefault(slot) })];
    }

    /// <summary>Gives each member the best that he can wear of what those before him have left.</summary>
    public static void SetEquipments(FormationSlotData[] targets, IReadOnlyCollection<ItemIconData> equipment)
    {
        var left = Sort(equipment);
        foreach (var member in targets)
            Equip(member, left);
    }

    private static EquipCategoryModel<List<ItemIconData>> Sort(IReadOnlyCollection<ItemIconData> equipment) =>
        EquipCategoryModel<ItemIconData>.GetFilterCategoryLists(equipment, static x => x.equipCategory);

    private static void Equip(FormationSlotData member, EquipCategoryModel<List<ItemIconData>> left)
    {
        member.equipDatas = member.chara is { } wearer ? ChooseFor(wearer, left) : default;
        member.equipDatas.Foreach((piece, category) => left[category].Remove(piece!));
    }

    private static EquipCategoryModel<ItemIconData?> ChooseFor(CharacterCardData wearer, EquipCategoryModel<List<ItemIconData>> left) =>
        left.GetCast(pieces => pieces.Where(x => CharacterCardData.CanEquiping(wearer, x)).MaxBy(x => (WeightOf(x, wearer), x.userItemID)));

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
