/*
 * Builds the sentence on wearers by comparing the equipment's type with what each owned
 * character's master allows in that category.
 */
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells which of the player's characters can wear a piece of equipment.</summary>
public static class EquipmentWearers
{
    private const int MostNames = 4;

    public static string Describe(int equipmentId)
    {
        var masters = MasterDataStore.Instance;
        if (masters.GetEquipmentData(equipmentId) is not { } piece)
            return "";
        // Accessories are answered before the lookup in equip_category, which counts from 0 while
        // the categories compared there count from 1.
        if ((EQUIP_CATEGORY)piece.equipment_category == EQUIP_CATEGORY.ACCESSORIES)
            return "だれでも つけられます";
        string[] names =
        [
            .. PlayerDataStore.DataStore.Charas.Values
                .Select(x => masters.GetCharaData(x.character_master_id))
                .Where(x => x != null && x.equip_category[piece.equipment_category - 1] == piece.equipment_type)
                .Select(static x => x!.ShownName),
        ];
        // Six matches give four names followed by "、ほか2人".
        return names.Length == 0 ? "つけられる仲間は まだいません"
            : $"つけられる仲間：{string.Join('、', names.Take(MostNames))}{(names.Length > MostNames ? $"、ほか{names.Length - MostNames}人" : "")}";
    }
}
