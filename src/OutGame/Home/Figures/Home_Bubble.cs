using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a character says, above his head for a while. Near the edges the bubble's tail is at its side, or leans out to him.</summary>
public sealed class Home_Bubble : Component
{
    private const float LeastSeconds = 4;

    /// <summary>What a bubble leaves free at both sides of the screen: up there stand the round buttons.</summary>
    private const float Edge = 20, EdgeAtButtons = 170, EndOfButtons = 900;

    /// <summary>From the side of the bubble to the tip of its tail.</summary>
    private const float TailInMiddle = 270, TailAtSide = 84, TailLeaning = -74;

    private Image ground = null!;
    private Label text = null!;
    private Sprite tailInMiddle = null!;
    private Sprite tailAtSide = null!;
    private Sprite tailLeaning = null!;

    private IDisposable? _end;

    /// <param name="head">Where the tail points to, on the screen.</param>
    public void Say(string line, Vector2 head)
    {
        text.Text = line;
        Object.IsOn = true;
        Place(head);
        _end?.Dispose();
        _end = Delay.Call(Hide, Math.Max(LeastSeconds, ReadingTime.Of(line)), owner: Object);
    }

    public void Hide() => Object.IsOn = false;

    private void Place(Vector2 head)
    {
        var (width, screen) = (Object.Rectangle!.Size.X, Object.Parent!.Rectangle!.Size.X);
        var isAtRight = head.X > screen / 2;
        var room = (isAtRight ? screen - head.X : head.X) - (-head.Y < EndOfButtons ? EdgeAtButtons : Edge);
        var (bubble, tail) = room >= TailInMiddle ? (tailInMiddle, TailInMiddle) : room >= TailAtSide ? (tailAtSide, TailAtSide) : (tailLeaning, TailLeaning);
        ground.Sprite = bubble;
        ground.Object.Scale = new(isAtRight ? -1 : 1, 1);
        Object.Rectangle.AnchoredPosition = new(isAtRight ? head.X + tail - width : head.X - tail, head.Y);
        Object.Jump();
    }
}
