/*
 * Splits a time in seconds into two texts and puts them on separate labels.
 */
using Orvel.Engine;
using Orvel.Game;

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
        // Negative time counts as 0 and the cast cuts fractions, so 59.9 is passed on as 59.
        DefineTexts.INGAME_UI_TIME_TEXT((int)MathF.Max(0, seconds), out var minutes, out var rest);
        (Text_minute.Text, Text_second.Text) = (minutes, rest);
    }
}
