/*
 * Shows a sort direction by caption and by one of two arrows; it keeps no direction itself, so
 * whoever handles a tap on Button must call SetStatus.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Turns the order of a list round.</summary>
public class AscendingButton : Component
{
    private ExtendsText mainText = null!;
    private SceneObject upArrowObject = null!;
    private SceneObject downArrowObject = null!;
    private ExtendsButton button = null!;

    public ExtendsButton Button => button;

    public void SetStatus(bool is_ascending)
    {
        mainText.Text = is_ascending ? "昇順" : "降順";
        upArrowObject.IsOn = is_ascending;
        downArrowObject.IsOn = !is_ascending;
    }
}
