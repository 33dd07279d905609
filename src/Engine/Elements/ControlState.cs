namespace Orvel.Engine;

/// <summary>How a control shows itself.</summary>
public enum ControlState
{
    Normal,

    /// <summary>The mouse rests over it.</summary>
    Highlighted,
    Pressed,

    /// <summary>It has the keyboard.</summary>
    Selected,
    Disabled,
}
