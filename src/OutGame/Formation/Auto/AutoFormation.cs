using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.FormationSet;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Puts together the strongest party that the player can have.</summary>
public static partial class AutoFormation
{
    /// <summary>
    /// One after the other whoever makes the party strongest with the best of what is left to wear; of equals the one that came last.
    /// Where there are too few, places stay empty.
    /// </summary>
    /// <param name="present">Who stands in the party now, place by place. Without a wish nobody gives way to weaker ones.</param>
    public static FormationSlotData[] GetCharacters(
        IReadOnlyDictionary<long, CharacterCardData> characters, IReadOnlyCollection<ItemIconData> equipment, CharacterOption option, FormationSlotData[] present)
    {
        var crystals = CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values);
        var (candidates, left) = (characters.Values.ToHashSet(), Sort(equipment));
        var members = Array.ConvertAll(present, _ =>
        {
            var member = new FormationSlotData { chara = candidates.MaxBy(x => (option.WeightOf(x) + Strength(x), x.userID)) };
            if (member.chara != null)
                candidates.Remove(member.chara);
            Equip(member, left);
            return member;
        });
        SetEquipments(present, equipment);
        return option.HasWishes || StrengthOf(members) >= StrengthOf(present) ? members : present;

        int Strength(CharacterCardData character) =>
            (character.Status + CrystalBuffModel.GetCrystalsBuffs(character, crystals) + ChooseFor(character, left).GetSum()).totalPower;
    }

    /// <summary>Gives each member the best that he can wear of what those before him have left.</summary>
    public static void SetEquipments(FormationSlotData[] targets, IReadOnlyCollection<ItemIconData> equipment)
    {
        var left = Sort(equipment);
        foreach (var member in targets)
            Equip(member, left);
    }

    private static int StrengthOf(FormationSlotData[] members) => (members.GetSum() + members.Select(static x => x.chara).GetTotalCrystalsBuffs()).totalPower;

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
