/*
 * Reads the battery on creation, after a pause ends and whenever more than ten seconds of frame
 * time have gathered, and copies the reading to a slider, a text and a charging mark.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shows how much the machine's battery holds, and nothing where there is none.</summary>
public sealed class BatteryStatusDisplay : Component
{
    private const float UPDATE_TIME = 10;

    private readonly Slider levelSlider = null!;
    private readonly Label levelText = null!;
    private readonly SceneObject chargingMark = null!;
    private float m_AddedTime;

    protected override void OnCreated() => UpdateView();

    protected override void OnFrame()
    {
        m_AddedTime += Clock.FrameTime;
        if (m_AddedTime > UPDATE_TIME)
            UpdateView();
    }

    protected override void OnPaused(bool paused)
    {
        if (!paused)
            UpdateView();
    }

    private void UpdateView()
    {
        // Set back whatever asked for the reading, so one after a pause also puts off the next
        // timed one by the full interval.
        m_AddedTime = 0;
        if (Device.ReadBattery() is not { } battery)
        {
            Object.IsOn = false;
            return;
        }
        levelSlider.Value = battery.Percent;
        levelText.Text = $"{battery.Percent}%";
        chargingMark.IsOn = battery.IsCharging;
    }
}
