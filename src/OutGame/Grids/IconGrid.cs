using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Copies of one icon in rows, as many as there are things to show. The first child is the model of all; it is itself not seen. Those of "stamp" are "stamp1", "stamp2" and so on.</summary>
public sealed class IconGrid : Component
{
    private int columns = 6;
    private float spacing = 12;

    /// <param name="show">Fills the icon of a thing.</param>
    public void Fill<TIcon, TItem>(IReadOnlyCollection<TItem> items, Action<TIcon, TItem> show) where TIcon : Component
    {
        var model = Object.Children[0];
        foreach (var old in Object.Children.Skip(1).ToArray())
            old.Destroy();
        model.IsOn = false;
        var step = model.Rectangle!.Size + new Vector2(spacing);
        foreach (var (place, item) in items.Index())
        {
            var icon = model.Copy(Object);
            icon.Name = $"{model.Name}{place + 1}";
            icon.Rectangle!.AnchoredPosition += new Vector2(place % columns, -(place / columns)) * step;
            icon.IsOn = true;
            show(icon.Get<TIcon>()!, item);
        }
        var rows = (items.Count + columns - 1) / columns;
        Object.Rectangle!.Size = Object.Rectangle.Size with { Y = Math.Max(0, rows * step.Y - spacing) };
    }
}
