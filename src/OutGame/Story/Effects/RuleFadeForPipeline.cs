using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Lets the picture vanish in a colour from the middle outwards, as an eye closes.</summary>
public sealed class RuleFadeForPipeline : StoryImageEffect
{
    /// <summary>How soft the edge is.</summary>
    public float Vague { get; set; } = 0.2f;

    public Color Color { get; set; } = Color.Black;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        var middle = new SKPoint(picture.Width / 2f, picture.Height / 2f);
        var edge = (1 - Strength) * (1 + Vague);
        using var shade = SKShader.CreateRadialGradient(middle, middle.Length,
            [Color.WithAlpha(0), Color.WithAlpha(1)], [Math.Clamp(edge - Vague, 0, 1), Math.Clamp(edge, 0.001f, 1)], SKShaderTileMode.Clamp);
        Paint.Shader = shade;
        canvas.DrawRect(0, 0, picture.Width, picture.Height, Paint);
    }
}
