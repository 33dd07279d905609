using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Items that could be held only for a time: when it is over, the server makes ordinary mileage of them.</summary>
public static class CheckItemConverter
{
    /// <summary>Does so with all that the player has of them, and tells him; false when there was nothing.</summary>
    public static async Task<bool> ConvertExpiredMileage()
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        var limited = MasterDataStore.Instance.GetAllLimitedItem().Select(static row => row.item_master_id).ToHashSet();
        long[] expired = [.. MasterDataStore.Instance.GetItemDataByType(itemmaster_item_type_DEF.GMILEAGE_P)
            .Where(item => limited.Contains(item.ID) && item.end_date < now && PlayerDataStore.DataStore.Items.Count(item.ID, 0) > 0)
            .Select(static item => (long)item.ID)];
        if (expired.Length == 0)
            return false;
        var before = PlayerDataStore.DataStore.Mirage;
        await DefineNetwork.ConvertLimitedItemAsync(expired);
        if (PlayerDataStore.DataStore.Mirage != before)
            await Manager_MenuAndDialog.Instance.ShowDialog<DialogConvertingMileage>(dialog => dialog.SetData(before, PlayerDataStore.DataStore.Mirage));
        return true;
    }
}
