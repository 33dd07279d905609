using System.Numerics;

namespace Orvel.Engine;

/// <summary>Keeps its object on the ground below a figure beside it. At the top of a jump the shadow has lost a third of its size.</summary>
public sealed class FigureShadow : Component
{
    private const float TopOfJump = 132, Loss = 1 / 3f;

    public Figure? Figure { get; set; }

    protected override void OnLateFrame()
    {
        if (Figure is not { } figure)
            return;
        var way = figure.Way;
        Object.Position = figure.Object.Position + new Vector2(way.X * figure.Object.Scale.X, 0);
        Object.Scale = figure.Object.Scale * (1 - Loss * Math.Clamp(way.Y / (TopOfJump * Object.DrawingUnit), 0, 1));
    }
}
