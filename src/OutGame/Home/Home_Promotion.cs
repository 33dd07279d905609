using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The event that the game wants to be seen, and how long it runs.</summary>
public sealed class Home_Promotion : Component
{
    private Image logo = null!;
    private Label period = null!;

    private QuestAreaData? _area;

    /// <summary>
    /// Ends when the picture is to be seen; nothing is shown where no event is promoted. An event that stays only has its turn here,
    /// so nobody has to know when that ends.
    /// </summary>
    public Task Show()
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        var banner = MasterDataStore.Instance.GetAllEventBanner()
            .Where(row => DefineDateTime.IsBetweenTime(now, row.start_at, row.end_at))
            .MaxBy(static row => row.ID);
        _area = banner == null ? null : OutGame_QuestArea.GetQuestAreaData(banner.quest_area_id);
        Object.IsOn = _area is { EventMasterID: not 0, model: { IsOpen: true, IsEnded: false } };
        if (!Object.IsOn)
            return Task.CompletedTask;
        period.Object.Parent!.IsOn = !DefineDateTime.IsFarAway(_area!.model.EventHoldingEnd);
        period.Text = PeriodOf(banner!);
        return logo.ShowPicture(DefinePaths.HOME_LOGO_PATH(banner!.asset_id));
    }

    public void OnTap() => QuestList_Base.Open(_area!);

    private static string PeriodOf(_SD_EventBannerMaster banner)
    {
        var (start, end) = (DefineDateTime.AddUnixTime_Seconds(banner.start_at), DefineDateTime.AddUnixTime_Seconds(banner.end_at));
        var left = end - ServerClock.Instance.GetNow();
        if (left >= DefineDateTime.TIME_ONE_DAY)
            return $"{start.Month}/{start.Day}～{end.Month}/{end.Day}";
        var minutes = left is { Hours: > 0, Minutes: 0 } ? "" : $"{Math.Max(1, left.Minutes)}分";
        return left.Hours > 0 ? $"あと{left.Hours}時間{minutes}" : $"あと{minutes}";
    }
}
