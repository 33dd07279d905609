using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Keeps what Skia needs to draw a picture on triangles, for as long as the picture lives. There is one store for all that
/// draw, since the graphics device must never lose a texture on the finalizer's thread: a renderer that is gone leaves none.
/// </summary>
internal static class TextureShaders
{
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);
    private static readonly Dictionary<SKImage, SKShader> Shaders = [];
    private static readonly ConditionalWeakTable<SKImage, StrongBox<float>> Details = [];
    private static readonly List<SKImage> Gone = [];

    public static SKShader For(SKImage image)
    {
        if (!Shaders.TryGetValue(image, out var shader))
            Shaders[image] = shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Linear, ToPage(image));
        return shader;
    }

    /// <summary>The picture has only such a share of its page's pixels each way. Whoever draws with it need not know.</summary>
    public static void Reduce(SKImage image, float detail) => Details.Add(image, new StrongBox<float>(detail));

    /// <summary>The share of its page's pixels that a picture has.</summary>
    public static float DetailOf(SKImage image) => Details.TryGetValue(image, out var detail) ? detail.Value : 1;

    /// <summary>Before a picture goes whose texture is wanted at once.</summary>
    public static void Forget(SKImage image)
    {
        if (Shaders.Remove(image, out var shader))
            shader.Dispose();
    }

    public static void ForgetGone()
    {
        foreach (var image in Shaders.Keys)
            if (image.Handle == 0)
                Gone.Add(image);
        foreach (var image in Gone)
            Forget(image);
        Gone.Clear();
    }

    private static SKMatrix ToPage(SKImage image) => SKMatrix.CreateScale(1 / DetailOf(image), 1 / DetailOf(image));
}
