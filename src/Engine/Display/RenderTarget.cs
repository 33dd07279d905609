using SkiaSharp;

namespace Orvel.Engine;

/// <summary>A picture that cameras draw into and that elements show. In a small window it has fewer pixels, as pages do.</summary>
public sealed class RenderTarget(int width, int height) : IDisposable
{
    private SKSurface? _surface;
    private SKSizeI _size;

    /// <summary>What the cameras saw last; none before the first picture.</summary>
    public SKImage? Picture { get; private set; }

    /// <summary>The window shows more or fewer pixels now than the picture has.</summary>
    public bool IsOutgrown => Picture != null && _size != FittingSize;

    internal SKRectI Place => SKRectI.Create(_size);

    private SKSizeI FittingSize => new((int)(width * SpritePage.WantedDetail), (int)(height * SpritePage.WantedDetail));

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
        if (_size != FittingSize)
            Dispose();
        _size = FittingSize;
        _surface ??= Surfaces.Make(_size.Width, _size.Height);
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
