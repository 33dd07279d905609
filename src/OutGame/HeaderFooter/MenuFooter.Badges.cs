/*
 * Decides whether the shop and gacha tabs carry a mark. The last visit is stored in the
 * preferences as Unix seconds, and CheckBadge compares it with the start of events and gachas. It
 * only ever switches marks on; the tab handlers of the footer store a new visit and switch them
 * off.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Shop and gacha get a mark when something has begun there since the player last went to see.</summary>
public partial class MenuFooter
{
    private SceneObject _shopBadge = null!;
    private SceneObject _gachaBadge = null!;
    private SceneObject _gachaBanner = null!;

    /// <summary>
    /// Static, so the state outlives a single footer. The tab handlers store a visit only while
    /// their flag is set.
    /// </summary>
    public static bool DispShopBadge { get; private set; }

    public static bool DispGachaBadge { get; private set; }

    /// <summary>Puts marks on; only a tap on the tab takes them off.</summary>
    public void CheckBadge()
    {
        if (LastVisit(DefinePlayerInfo.PREF_KEY_SHOP) is { } lastShop)
            CheckShop(lastShop);
        if (LastVisit(DefinePlayerInfo.PREF_KEY_GACHA) is { } lastGacha)
            CheckGacha(lastGacha);
    }

    public void SetActive_ShopBadge(bool isActive)
    {
        DispShopBadge = isActive;
        _shopBadge.IsOn = isActive;
    }

    /// <param name="bannerType">0 for a mark on the tab, 1 for a banner over it.</param>
    public void SetActive_GachaBadge(bool isActive, int bannerType)
    {
        if (isActive && bannerType is not (0 or 1))
            Log.Error($"{PREFIX}こちらは現時点でCLI側は対応しておりません。暫定対応でバッジを表示します。\nこちらの機能を利用する場合は対応が必要です。");
        // Banner and mark exclude each other. An unknown type is logged and still gets the plain
        // mark; when switching off, both go dark whatever the type.
        _gachaBanner.IsOn = isActive && bannerType == 1;
        _gachaBadge.IsOn = isActive && bannerType != 1;
        DispGachaBadge = isActive;
    }

    /// <summary>Remembers when the player went to see.</summary>
    public void SavePref(string key, long time) => CommonPlayerPrefs.SetString(key, time.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// A player without a stored visit gets 0, so whatever is running counts as new. Text that
    /// isn't a number gives null, and CheckBadge then leaves that tab alone.
    /// </summary>
    private static long? LastVisit(string key) =>
        long.TryParse(CommonPlayerPrefs.GetString(key, "0"), NumberStyles.Integer, CultureInfo.InvariantCulture, out var time) ? time : null;

    /// <summary>
    /// Two conditions: begun at or after the last visit, and running now. With a last visit at
    /// 1000, a start at 1000 is new and one at 999 isn't.
    /// </summary>
    private static bool IsNew(long start, long end, long lastVisit) =>
        start >= lastVisit && new Moment(ServerClock.Instance.GetNowUnixSeconds()).IsWithin(start, end);

    private void CheckShop(long lastVisit)
    {
        var masters = MasterDataStore.Instance;
        // Only events that have an open shop count, so their IDs are collected first and the event
        // masters are then filtered by them.
        var events = masters.GetEventShopsOfOpenEvents(ServerClock.Instance.GetNowUnixSeconds()).Select(static x => x.event_id).ToHashSet();
        if (masters.GetAllEventMaster().Any(x => events.Contains(x.ID) && IsNew(x.start_date, x.end_date, lastVisit)))
            SetActive_ShopBadge(true);
    }

    private void CheckGacha(long lastVisit)
    {
        var masters = MasterDataStore.Instance;
        var gachas = masters.GetAllGachaCoreData().Where(x => IsNew(x.start_date, x.end_date, lastVisit)).Select(static x => x.ID).ToList();
        Log.Debug($"{PREFIX}選択されているガチャコアID : {string.Join(",", gachas)}");
        if (gachas.Count == 0)
            return;
        // A new gacha alone doesn't bring the mark: a footer banner must also have begun since the
        // last visit and still run. Of several, the lowest display_order decides how the mark
        // looks.
        if (masters.GetAllFooterGachaBanner().Where(x => IsNew(x.start_at, x.end_at, lastVisit)).MinBy(static x => x.display_order) is { } banner)
            SetActive_GachaBadge(true, banner.display_type);
        else
            Log.Warning($"{PREFIX}マスタデータに指定が無い為、ガチャに更新がありましたがバッジは表示しません");
    }
}
