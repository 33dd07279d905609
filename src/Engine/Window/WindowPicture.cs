using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Draws the game into a window of any size, and lets pages keep only the pixels that are seen there.</summary>
internal sealed class WindowPicture(IWindowSurface window) : IDisposable
{
    /// <summary>Sprites are drawn up to this much larger than they are meant to be before anybody sees their pixels.</summary>
    private const float Enlargement = 1.25f;

    /// <summary>Pages keep a multiple of this share of their pixels.</summary>
    private const float DetailStep = 0.25f;

    /// <summary>What the system has back comes anew in small pieces, and that makes the frames that need it slow.</summary>
    private const long WorthReturning = 16L << 20;

    private readonly PictureRenderer _renderer = new();
    private SKSurface? _apart;

    /// <param name="width">Of the window, in pixels.</param>
    /// <param name="isTurned">The picture lies on its side.</param>
    /// <param name="moment">Where it stands between the last logic frame (0) and the present one (1).</param>
    public void Draw(int width, int height, bool isTurned, float moment)
    {
        FreshPages.TakeSome();
        var place = new LetterBox(width, height, isTurned).Picture;
        var surface = window.Begin(width, height);
        surface.Canvas.Clear(SKColors.Black);
        var share = Display.ShareDrawnOf(place.Width);
        FitPages(place.Width * share);
        if (share < 1 || isTurned)
            DrawApart(surface.Canvas, place, share, isTurned, moment);
        else
            _renderer.Draw(surface, place, moment);
        window.Present();
        if (LoadedPages.Released > WorthReturning)
            ReturnMemory();
    }

    public void Dispose()
    {
        _apart?.Dispose();
        window.Dispose();
        SpritePage.WantedDetail = 1;
    }

    /// <summary>Reads pages in the detail that a picture of this width shows.</summary>
    private static void FitPages(float width)
    {
        var wanted = Math.Min(1, MathF.Ceiling(width * Enlargement / Screen.Width / DetailStep) * DetailStep);
        if (wanted == SpritePage.WantedDetail)
            return;
        SpritePage.WantedDetail = wanted;
        LoadedPages.Renew();
    }

    /// <summary>After a picture without the released pages, when nothing holds them any more.</summary>
    private static void ReturnMemory()
    {
        LoadedPages.Released = 0;
        if (Surfaces.Device is { } device)
        {
            PicturesUnderWay.Replace(device);
            device.PurgeUnlockedResources(scratchResourcesOnly: false);
        }
        DriverMemory.Return();
    }

    /// <summary>Draws a picture of its own, of fewer pixels where they are to be enlarged, and lays it into the window.</summary>
    private void DrawApart(SKCanvas canvas, SKRectI place, float share, bool isTurned, float moment)
    {
        var (width, height) = ((int)(place.Width * share), (int)(place.Height * share));
        if (_apart == null || _apart.Canvas.DeviceClipBounds.Size != new SKSizeI(width, height))
        {
            _apart?.Dispose();
            _apart = Surfaces.Make(width, height);
        }
        _apart.Canvas.Clear(SKColors.Black);
        _renderer.Draw(_apart, new SKRectI(0, 0, width, height), moment);
        canvas.Save();
        if (isTurned)
        {
            canvas.Translate(0, canvas.DeviceClipBounds.Height);
            canvas.RotateDegrees(-90);
        }
        canvas.Translate(place.Left, place.Top);
        canvas.Scale((float)place.Width / width, (float)place.Height / height);
        _apart.Draw(canvas, SKPoint.Empty, new SKSamplingOptions(SKFilterMode.Linear), null);
        canvas.Restore();
    }
}
