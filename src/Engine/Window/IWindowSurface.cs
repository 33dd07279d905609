using SkiaSharp;

namespace Orvel.Engine;

/// <summary>What a window's picture is drawn on.</summary>
internal interface IWindowSurface : IDisposable
{
    /// <summary>The surface for the next picture of this many pixels.</summary>
    SKSurface Begin(int width, int height);

    /// <summary>Shows what has been drawn.</summary>
    void Present();
}
