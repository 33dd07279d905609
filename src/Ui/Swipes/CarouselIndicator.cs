using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A row of marks, one for each page. The first one is the model of all; the first child of each is lit on its page.</summary>
public sealed class CarouselIndicator : Component
{
    private int _count;

    /// <param name="count">Without pages no mark is left.</param>
    public void Setup(int count, int index)
    {
        _count = count;
        for (var missing = count - Object.Children.Count; missing > 0; missing--)
            Object.Children[0].Copy(Object);
        SetIndex(index);
    }

    public void SetIndex(int index)
    {
        index = Math.Min(index, _count - 1);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            Object.Children[i].IsOn = i < _count;
            Object.Children[i].Children[0].IsOn = i == index;
        }
    }
}
