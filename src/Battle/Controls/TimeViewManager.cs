using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Minutes and seconds.</summary>
public sealed class TimeViewManager : Component
{
    public ClipPlayer? BaseAnimation { get; set; }
    public Label Text_minute { get; set; } = null!;
    public Label Text_second { get; set; } = null!;

    /// <summary>Hours are left out.</summary>
    public void SetTimeText(float seconds)
    {
        var whole = (int)MathF.Max(0, seconds);
        Text_minute.Text = (whole / 60 % 60).ToString("00", CultureInfo.InvariantCulture);
        Text_second.Text = (whole % 60).ToString("00", CultureInfo.InvariantCulture);
    }
}
