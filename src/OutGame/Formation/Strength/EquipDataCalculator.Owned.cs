/*
 * Keeps the records of the player's equipment between calls and makes a new one only for a piece
 * that is new or has changed.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>The player's equipment. A record is kept while the server says the same of its piece.</summary>
public static partial class EquipDataCalculator
{
    private static readonly OwnedRecords<ItemIconData> baseData = new("データ");

    public static Dictionary<long, ItemIconData> GetCurrentEquipIconDataAll()
    {
        var equipments = PlayerDataStore.DataStore.Equipments;
        if (equipments.Count == 0)
            Log.Info("装備が0件です");
        return baseData.Update(equipments, Renew);
    }

    private static ItemIconData Renew(PlayerEquipment equipment, ItemIconData? old)
    {
        if (old != null && ItemIconData.IsDataEquals(old, equipment))
            return old;
        var data = MakeEquipData(equipment);
        // Textures are handed on only where they still fit. A piece that rises from rank 2 to 3
        // keeps its picture and frame but not its rank texture. Without an old record both
        // comparisons are false.
        if (old?.itemlevel == data.itemlevel)
            data.itemCustomRankTexture = old.itemCustomRankTexture;
        if (old?.masterID == data.masterID)
            (data.itemTexture, data.itemRarityFrameTexture) = (old.itemTexture, old.itemRarityFrameTexture);
        return data;
    }
}
