namespace Orvel.Engine;

/// <summary>Does something when it is clicked.</summary>
public class Button : Control
{
    public Signal Clicked { get; } = new();

    public override void PointerClicked(Pointer pointer)
    {
        if (IsUsable)
            Click();
    }

    /// <summary>The same as a click of the player, whatever state the button is in.</summary>
    public void Click() => Clicked.Raise();
}
