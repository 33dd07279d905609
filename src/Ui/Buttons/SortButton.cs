using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Names the key by which a list is sorted.</summary>
public class SortButton : Component
{
    private Label mainText = null!;
    private ExtendsButton button = null!;

    public ExtendsButton Button => button;

    public void SetStatus(string labelName) => mainText.Text = labelName;
}
