namespace Orvel.Engine;

/// <summary>What the face of a control is multiplied with in each state.</summary>
public sealed class StateColors
{
    public Color Normal { get; set; } = Color.White;

    public Color Highlighted { get; set; } = Color.White;

    public Color Pressed { get; set; } = new(0.82f, 0.8f, 0.88f);

    public Color Selected { get; set; } = Color.White;

    public Color Disabled { get; set; } = new(0.68f, 0.66f, 0.74f);

    /// <summary>Seconds of real time from one colour to the next.</summary>
    public float FadeTime { get; set; } = 0.1f;

    public Color this[ControlState state] => state switch
    {
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Selected => Selected,
        ControlState.Disabled => Disabled,
        _ => Normal,
    };
}
