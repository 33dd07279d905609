using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>When a present came, as the player's own clock tells it.</summary>
public sealed class PresentDay : Component
{
    private Label text_Limit_Date_Value = null!;
    private Label text_Limit_Time_Value = null!;

    public void Show(PlayerPresent present)
    {
        var came = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(present.present_time), Clock.Wall.LocalTimeZone);
        (text_Limit_Date_Value.Text, text_Limit_Time_Value.Text) = ($"{came:yyyy/MM/dd}", $"{came:HH:mm}");
    }
}
