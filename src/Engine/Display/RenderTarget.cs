using SkiaSharp;

namespace Orvel.Engine;

/// <summary>A picture that cameras draw into and that elements show.</summary>
public sealed class RenderTarget(int width, int height) : IDisposable
{
    private SKSurface? _surface;

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>What the cameras saw last; none before the first picture.</summary>
    public SKImage? Picture { get; private set; }

    public void Dispose()
    {
        LetGoOfPicture();
        _surface?.Dispose();
        _surface = null;
    }

    internal SKSurface Begin()
    {
        // Without the old picture Skia need not keep its pixels.
        LetGoOfPicture();
        _surface ??= Surfaces.Make(Width, Height);
        _surface.Canvas.Clear();
        return _surface;
    }

    internal void End() => Picture = _surface!.Snapshot();

    private void LetGoOfPicture()
    {
        if (Picture == null)
            return;
        TextureShaders.Forget(Picture);
        Picture.Dispose();
        Picture = null;
    }
}
