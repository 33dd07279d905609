using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shows how much the battery holds. A machine that stands at a desk is always full.</summary>
public sealed class BatteryStatusDisplay : Component
{
    private const int Full = 100;

    private Slider? levelSlider;
    private Label? levelText;
    private SceneObject? chargingMark;

    protected override void OnCreated()
    {
        if (levelSlider != null)
            levelSlider.Share = 1;
        if (levelText != null)
            levelText.Text = $"{Full}%";
        if (chargingMark != null)
            chargingMark.IsOn = false;
    }
}
