using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public sealed partial class MissionData
{
    private static readonly TimeSpan LastSecond = TimeSpan.FromSeconds(1);

    /// <summary>The last moment in which the reward can be received; none for a mission that stays.</summary>
    public DateTimeOffset? ReceiveLimit { get; private set; }

    /// <summary>The event is over, and only its rewards are left.</summary>
    public bool IsEndEvent { get; private set; }

    /// <summary>None for a mission that stays, or hides its time, or goes on for years.</summary>
    public string? GetReceiveLimitText()
    {
        if (ReceiveLimit is not { } end || m_masterData.hidden_time_left_flag == DefineMasterID.MISSION_HIDDEN_TIME_LEFT_FLAG || DefineDateTime.IsFarAway(end.ToUnixTimeSeconds()))
            return null;
        var left = end - RefreshMenuTime;
        if (left.Days >= 1)
            return left.Hours > 0 ? $"あと {left.Days:00}日と{left.Hours:00}時間" : $"あと {left.Days:00}日";
        return left.Hours >= 1 ? $"あと {left.Hours:00}時間" : $"あと {left.Minutes + 1:00}分";
    }

    private void SetPeriod()
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        switch (MissionType)
        {
            case missionmaster_mission_type_DEF.DAILY:
                ReceiveLimit = DefineDateTime.AddUnixTime_Seconds(Moment.StartOfDay(now.Day + 1)) - LastSecond;
                break;
            case missionmaster_mission_type_DEF.WEEKLY:
                ReceiveLimit = DefineDateTime.AddUnixTime_Seconds(now.NextWeek) - LastSecond;
                break;
            case missionmaster_mission_type_DEF.EVENT when MasterDataStore.Instance.GetEventMaster(EventID) is { } held:
                ReceiveLimit = DefineDateTime.AddUnixTime_Seconds(held.close_date);
                IsEndEvent = held.end_date < now.UnixSeconds;
                break;
        }
    }
}
