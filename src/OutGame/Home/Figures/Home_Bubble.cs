using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>What a character says, above his head for a while. At the edges of the screen the bubble's tail is at its side.</summary>
public sealed class Home_Bubble : Component
{
    private const float ShownSeconds = 4;
    private const float Edge = 20;

    /// <summary>From the side of the bubble to its tail.</summary>
    private const float TailInMiddle = 270, TailAtSide = 84;

    private Image ground = null!;
    private Label text = null!;
    private Sprite tailInMiddle = null!;
    private Sprite tailAtSide = null!;

    private IDisposable? _end;

    /// <param name="head">Where the tail points to, on the screen.</param>
    public void Say(string line, Vector2 head)
    {
        text.Text = line;
        Object.IsOn = true;
        Place(head);
        _end?.Dispose();
        _end = Delay.Call(Hide, ShownSeconds, owner: Object);
    }

    public void Hide() => Object.IsOn = false;

    private void Place(Vector2 head)
    {
        var (width, screen) = (Object.Rectangle!.Size.X, Object.Parent!.Rectangle!.Size.X);
        var isInMiddle = head.X - TailInMiddle >= Edge && head.X - TailInMiddle + width <= screen - Edge;
        var isAtRight = !isInMiddle && head.X > screen / 2;
        ground.Sprite = isInMiddle ? tailInMiddle : tailAtSide;
        ground.Object.Scale = new(isAtRight ? -1 : 1, 1);
        var tail = isInMiddle ? TailInMiddle : isAtRight ? width - TailAtSide : TailAtSide;
        Object.Rectangle.AnchoredPosition = new(Math.Clamp(head.X - tail, Edge, screen - Edge - width), head.Y);
        Object.Jump();
    }
}
