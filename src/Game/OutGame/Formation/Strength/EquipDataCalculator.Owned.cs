/*
 * Builds the icon records of the player's equipment, keyed by userItemID, and keeps them in
 * baseData for the next call to reuse. An unchanged piece gets its old record back; a changed one
 * gets a new record that takes over the pictures that still fit. A piece whose record cannot be
 * built is logged and left out.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using ItemIconData = Orvel.Game.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>The player's equipment. A record is kept while the server says the same of its piece.</summary>
public static partial class EquipDataCalculator
{
    private static Dictionary<long, ItemIconData> baseData = [];

    public static Dictionary<long, ItemIconData> GetCurrentEquipIconDataAll()
    {
        var equipments = PlayerDataStore.DataStore.Equipments;
        if (equipments.Count == 0)
        {
            Log.Info("装備が0件です");
            return [];
        }
        // OfType drops the pieces that failed. ToDictionary finishes before baseData is replaced,
        // so each TryBuild still compares with the earlier records.
        return baseData = equipments.Values.Select(TryBuild).OfType<ItemIconData>().ToDictionary(data => data.userItemID);
    }

    private static ItemIconData? TryBuild(PlayerEquipment equipment)
    {
        try
        {
            return Build(equipment);
        }
        catch (Exception error)
        {
            Log.Error($"データ作成時に深刻なエラーが発生しました。\n一覧から排除します。\n\n{error.Message}");
            return null;
        }
    }

    private static ItemIconData Build(PlayerEquipment equipment)
    {
        var old = baseData.GetValueOrDefault(equipment.id);
        if (old != null && ItemIconData.IsDataEquals(old, equipment))
            return old;
        var data = MakeEquipData(equipment);
        // The rank picture goes by the level, the other two by the master id: a piece raised from
        // 5 to 6 keeps its picture and frame but not its rank picture. Without an old record the
        // left sides are null and nothing is copied.
        if (old?.itemlevel == data.itemlevel)
            data.itemCustomRankTexture = old.itemCustomRankTexture;
        if (old?.masterID == data.masterID)
            (data.itemTexture, data.itemRarityFrameTexture) = (old.itemTexture, old.itemRarityFrameTexture);
        return data;
    }
}
