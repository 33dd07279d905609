/*
 * Shows one number three ways: SetPoint passes it on to text, bars and colours at once.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Points from 0 to 100 as a number, a bar and a colour.</summary>
public partial class FairPlayPointMeter : Component
{
    private const float CONST_POINT_MAX = 100;

    protected ExtendsText? pointText;
    protected Image[] fillImages = [];
    protected Image[] colorChangedImages = [];
    protected ColorSetting[] colorSettings = [];

    public void SetPoint(int point)
    {
        pointText?.Text = $"{point}";
        foreach (var image in fillImages)
            image.FillAmount = point / CONST_POINT_MAX;
        // The last match wins, so thresholds must ascend: with 0, 50 and 80, 60 points take the
        // colour of 50. White if none is reached.
        var color = colorSettings.LastOrDefault(x => x.thresholdPoint <= point)?.color ?? Color.White;
        foreach (var image in colorChangedImages)
            image.Color = color;
    }
}
