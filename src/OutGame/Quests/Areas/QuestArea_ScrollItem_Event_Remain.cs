using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>How long an event still runs.</summary>
public sealed class QuestArea_ScrollItem_Event_Remain : Component
{
    private Label text = null!;

    /// <summary>Nothing for an area that stays.</summary>
    public void SetRemain(QuestAreaData area)
    {
        var left = DefineDateTime.AddUnixTime_Seconds(area.model.EventHoldingEnd) - ServerClock.Instance.GetNow();
        Object.IsOn = area.model.EventHoldingEnd != 0 && !DefineDateTime.IsFarAway(area.model.EventHoldingEnd);
        text.Text = left <= TimeSpan.Zero ? "終了" : $"あと{DefineDateTime.GetLimitTime(left)}";
    }
}
