/*
 * Grades colours, adds a glow and darkens the corners of a picture already drawn. Setting a
 * profile builds its two colour filters, and Draw applies them together with the strengths it
 * reads from the profile each time. Switched-on instances stand in a static list, whose last one
 * PictureRenderer asks for through Active.
 */
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Touches up what the cameras have drawn that want it. Without a profile nothing happens.</summary>
public sealed class PostProcessing : ImageEffect
{
    /// <summary>
    /// In the order of switching on. If the last has no profile, Active is null and does not fall
    /// back to an earlier one.
    /// </summary>
    private static readonly List<PostProcessing> Live = [];
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private readonly SKPaint _paint = new();
    private PostProcessingProfile? _profile;
    private SKColorFilter? _grade, _bright;

    public PostProcessingProfile? Profile
    {
        get => _profile;
        set
        {
            // Saturation, Contrast, Tint and BloomThreshold are baked into the filters here; after
            // changing them in a profile, assign it again. Bloom, BloomRadius and Vignette are
            // read at every drawing.
            _profile = value;
            _grade?.Dispose();
            _bright?.Dispose();
            (_grade, _bright) = value == null ? (null, null) : (GradeOf(value), BrightOf(value));
        }
    }

    /// <summary>The one that holds: the latest that was switched on.</summary>
    internal static PostProcessing? Active => Live.Count > 0 && Live[^1]._profile != null ? Live[^1] : null;

    internal static void Reset() => Live.Clear();

    protected override void OnEnabled() => Live.Add(this);

    protected override void OnDisabled() => Live.Remove(this);

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        if (_profile is not { } profile)
            return;
        if (_grade != null)
        {
            _paint.ColorFilter = _grade;
            canvas.DrawImage(picture, 0, 0, Linear, _paint);
        }
        // The glow is taken from the picture as it was before grading; the vignette comes last and
        // darkens the glow too.
        if (profile.Bloom > 0)
            DrawBloom(canvas, picture, profile);
        if (profile.Vignette > 0)
            DrawVignette(canvas, picture, profile.Vignette);
    }

    /// <summary>None where the colours stay as they are.</summary>
    private static SKColorFilter? GradeOf(PostProcessingProfile profile)
    {
        if (profile is { Saturation: 1, Contrast: 1 } && profile.Tint == Color.White)
            return null;
        var (s, c, t) = (profile.Saturation, profile.Contrast, profile.Tint);
        // The three weights add up to 1 - s. At a saturation of 0 the rows are alike before the
        // tint, which gives grey; at 1 the weights vanish and each channel keeps to itself.
        var (r, g, b) = (0.213f * (1 - s), 0.715f * (1 - s), 0.072f * (1 - s));
        // Keeps middle grey in place: with a contrast of 2 the lift is -0.5, and 0.5 × 2 - 0.5 is
        // 0.5 again.
        var lift = (1 - c) / 2;
        return SKColorFilter.CreateColorMatrix(
        [
            (r + s) * c * t.R, g * c * t.R, b * c * t.R, 0, lift * t.R,
            r * c * t.G, (g + s) * c * t.G, b * c * t.G, 0, lift * t.G,
            r * c * t.B, g * c * t.B, (b + s) * c * t.B, 0, lift * t.B,
            0, 0, 0, 1, 0,
        ]);
    }

    /// <summary>Leaves only what is brighter than the threshold.</summary>
    private static SKColorFilter BrightOf(PostProcessingProfile profile)
    {
        // Stretches what lies above the threshold over the full range, channel by channel: at 0.8
        // the scale is 5 and the cut -4, so 0.8 becomes 0 and 0.9 becomes 0.5. The lower bound
        // avoids a division by zero at a threshold of 1.
        var scale = 1 / Math.Max(0.01f, 1 - profile.BloomThreshold);
        var cut = -profile.BloomThreshold * scale;
        return SKColorFilter.CreateColorMatrix([scale, 0, 0, 0, cut, 0, scale, 0, 0, cut, 0, 0, scale, 0, cut, 0, 0, 0, 1, 0]);
    }

    /// <summary>The glow is soft, so a quarter of the picture's size is enough for it.</summary>
    private void DrawBloom(SKCanvas canvas, SKImage picture, PostProcessingProfile profile)
    {
        const int Reduction = 4;
        var (width, height) = (picture.Width / Reduction, picture.Height / Reduction);
        using var small = Surfaces.Make(width, height);
        _paint.ColorFilter = _bright;
        small.Canvas.DrawImage(picture, new SKRect(0, 0, width, height), Linear, _paint);
        using var bright = small.Snapshot();

        // From screen units to pixels of the small surface: 24 on a picture 1920 high gives 6.
        var radius = profile.BloomRadius * picture.Height / Screen.Height / Reduction;
        using var blur = SKImageFilter.CreateBlur(radius, radius, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur, BlendMode = SKBlendMode.Src };
        using var blurred = Surfaces.Make(width, height);
        blurred.Canvas.DrawImage(bright, 0, 0, Linear, soft);
        using var glow = blurred.Snapshot();

        using var light = new SKPaint { BlendMode = SKBlendMode.Plus, ColorF = Color.White.WithAlpha(profile.Bloom) };
        canvas.DrawImage(glow, new SKRect(0, 0, picture.Width, picture.Height), Linear, light);
    }

    private static void DrawVignette(SKCanvas canvas, SKImage picture, float strength)
    {
        // The point's length is half the diagonal, so the gradient ends exactly in the corners and
        // is clear up to 0.55 of the way.
        var middle = new SKPoint(picture.Width / 2f, picture.Height / 2f);
        using var shade = SKShader.CreateRadialGradient(middle, middle.Length, [SKColors.Transparent, Color.Black.WithAlpha(strength)], [0.55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade };
        canvas.DrawRect(0, 0, picture.Width, picture.Height, paint);
    }
}
