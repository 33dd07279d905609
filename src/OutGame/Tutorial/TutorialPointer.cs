using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Darkens the screen but for a window, through which something can be touched, and points there.</summary>
public sealed class TutorialPointer : Component
{
    private const float Margin = 14, ArrowGap = 8, ArrowWay = 22, ArrowSeconds = 0.25f;

    private TutorialScope scope = null!;
    private SceneObject targetArrow = null!;

    /// <summary>Darkens everything.</summary>
    public void PointNowhere()
    {
        targetArrow.IsOn = false;
        scope.ScopeRect = default;
    }

    /// <summary>Called each frame, because the target may move. The arrow stands above it, or below where there is no room.</summary>
    public void PointAt(SceneObject target)
    {
        var (low, high) = (Corner(target, static x => x.Min), Corner(target, static x => x.Max));
        var (left, top, size) = (low.X - Margin, Screen.Height - high.Y - Margin, high - low + new Vector2(2 * Margin));
        scope.ScopeRect = new Area(new Vector2(left, top), size);
        var isAbove = top > Screen.Height / 4;
        var bob = ArrowGap + ArrowWay * MathF.Abs(MathF.Sin((float)Clock.RealTime / ArrowSeconds * MathF.PI / 2));
        targetArrow.IsOn = true;
        targetArrow.Angle = isAbove ? 0 : 180;
        targetArrow.Rectangle!.AnchoredPosition = new Vector2(left + size.X / 2, -(isAbove ? top - bob : top + size.Y + bob));
    }

    private static Vector2 Corner(SceneObject target, Func<Area, Vector2> corner) =>
        target.Above<Canvas>()!.ToScreen(target.ToWorld(corner(target.Rectangle!.Area)));
}
