/*
 * Warns once about mileage that is about to lapse and offers the way to the exchange shop. Find
 * looks for a dated item that is running, near its end, accepted by a shop and held by the player;
 * FindEvent then adds the event it belongs to. The ID of the last mileage warned about is kept in
 * the player prefs, which is what stops a second warning.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Reminds the player of gacha mileage that is worth something only until tomorrow.</summary>
public static class Home_ExpiringMileage
{
    /// <summary>Once for each kind.</summary>
    public static async Task Warn()
    {
        if (Find() is not { } mileage || CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_HOME_MILEAGE) == mileage.ID)
            return;
        // Stored before the question is asked, so the reminder counts as given whatever the player
        // answers.
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_MILEAGE, mileage.ID);
        var held = FindEvent(mileage.ID);
        var end = DefineDateTime.AddUnixTime_Seconds(mileage.end_date);
        var details = $"{(held == null ? "" : $"『{held.name}』の\n")}{mileage.name}は、\n{end:M/d HH:mm}までしか使えません。";
        Input.LetSeeOnce();
        if (await Manager_MenuAndDialog.Instance.Ask("もうすぐ期限です", details, "とじる", "交換所へ") == 1)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_ShopUI>(shop =>
            {
                // Without a single matching event the shop opens on its usual page.
                if (held != null)
                    shop.EnableEventExchangePage(held.ID);
            });
    }

    private static _SD_ItemMaster? Find()
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        var lastMoment = now.UnixSeconds + (long)TimeSpan.FromDays(DefinePlayerInfo.MILEAGE_TIME_LEFT_DAYS).TotalSeconds;
        // A 0 in either date means there is no period to run out, so such items are passed over.
        var mileage = MasterDataStore.Instance.GetItemDataByType(itemmaster_item_type_DEF.GMILEAGE_P)
            .FirstOrDefault(item => item is { start_date: not 0, end_date: not 0 } && CanBuy(item.ID) && now.IsWithin(item.start_date, item.end_date) && item.end_date <= lastMoment);
        return mileage != null && PlayerDataStore.DataStore.Items.Count(mileage.ID, 0) > 0 ? mileage : null;
    }

    /// <summary>Nobody has to hurry with what is good for nothing until it becomes something else.</summary>
    private static bool CanBuy(int itemID) =>
        Array.Exists(MasterDataStore.Instance.GetAllEventShopMaster(), line => line.payment_item_id == itemID)
        || Array.Exists(MasterDataStore.Instance.GetAllExchangeShopMaster(), line => line.pay_item_id == itemID);

    /// <summary>The only running event with this item.</summary>
    private static _SD_EventMaster? FindEvent(int itemID)
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        // The list pattern matches exactly one element; with no running event, or with two, the
        // answer is null and the message names none.
        return MasterDataStore.Instance.GetAllEventMaster().Where(x => x.event_item_id == itemID && now.IsWithin(x.start_date, x.end_date)).ToArray() is [var only] ? only : null;
    }
}
