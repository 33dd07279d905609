namespace Orvel.Engine;

/// <summary>A drawing for each state of a control. Where one is missing the normal one shows.</summary>
public sealed class StateSprites
{
    public Sprite? Normal { get; set; }

    public Sprite? Highlighted { get; set; }

    public Sprite? Pressed { get; set; }

    public Sprite? Selected { get; set; }

    public Sprite? Disabled { get; set; }

    public Sprite? this[ControlState state] => state switch
    {
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Selected => Selected,
        ControlState.Disabled => Disabled,
        _ => null,
    } ?? Normal;
}
