using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Changes every colour by the same rule.</summary>
/// <param name="rule">Five factors each for red, green, blue and alpha.</param>
public abstract class ColorMatrixEffect(float[] rule) : StoryImageEffect
{
    private static readonly float[] Same = [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];

    private readonly float[] _matrix = new float[Same.Length];
    private float _shown = float.NaN;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        if (_shown != Strength)
        {
            _shown = Strength;
            for (var i = 0; i < _matrix.Length; i++)
                _matrix[i] = float.Lerp(Same[i], rule[i], Strength);
            Paint.ColorFilter?.Dispose();
            Paint.ColorFilter = SKColorFilter.CreateColorMatrix(_matrix);
        }
        canvas.DrawImage(picture, 0, 0, Smooth, Paint);
    }
}
