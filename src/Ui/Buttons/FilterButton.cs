/*
 * Shows in caption and face whether a filter is on, as its caller tells it.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Tells whether a list is filtered.</summary>
public class FilterButton : Component
{
    private Label mainText = null!;
    private ExtendsButton button = null!;
    private Sprite? onFilterImage;
    private Sprite? offFilterImage;

    public ExtendsButton Button => button;

    public void SetStatus(bool is_on)
    {
        mainText.Text = $"フィルタ：{(is_on ? "ON" : "OFF")}";
        // The old face stays if it is no Image or this state has no sprite.
        if (button.Face is Image face && (is_on ? onFilterImage : offFilterImage) is { } sprite)
            face.Sprite = sprite;
    }
}
