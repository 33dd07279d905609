using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>A file with the pixels of sprites that are used together.</summary>
/// <param name="find">Tells where the file is read; else it lies at its path.</param>
/// <param name="halvings">How often the pixels are halved when they are read.</param>
public sealed class SpritePage(string path, Func<string, Task<string>>? find = null, int halvings = 0)
{
    private readonly Lock _lock = new();
    private Task<SKImage>? _loading;
    private SpritePage? _half;

    public string Path { get; } = path;

    /// <summary>The pixels, or none while they are being loaded; asking starts that.</summary>
    public SKImage? Image => Load() is { IsCompletedSuccessfully: true } loaded ? loaded.Result : null;

    /// <summary>What a large picture holds; none for other pages and before the page is loaded.</summary>
    internal PageTiles? Tiles { get; private set; }

    /// <summary>The same page at half its size.</summary>
    internal SpritePage Half => _half ??= new SpritePage(Path, find, halvings + 1);

    /// <summary>Loads the page off the calling thread, once. Then it can be drawn without delay.</summary>
    public Task<SKImage> Load()
    {
        lock (_lock)
            return _loading ??= Task.Run(Read);
    }

    internal bool IsWhite(SKRectI place)
    {
        using var pixels = Load().Result.PeekPixels();
        for (var y = place.Top; y < place.Bottom; y++)
            if (MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan()).Slice(y * pixels.Width + place.Left, place.Width).ContainsAnyExcept(uint.MaxValue))
                return false;
        return true;
    }

    /// <summary>For the thread that draws, which must go on handing pages over while it waits for one.</summary>
    internal SKImage LoadHere()
    {
        var loading = Load();
        while (!loading.IsCompleted)
            if (!FreshPages.TakeNext())
                Thread.Yield();
        return loading.GetAwaiter().GetResult();
    }

    /// <summary>Gives the memory back. The page is loaded anew when something asks for it.</summary>
    public void Release()
    {
        lock (_lock)
        {
            _loading?.ContinueWith(static loaded => loaded.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
            _loading = null;
        }
        _half?.Release();
    }

    private async Task<SKImage> Read()
    {
        var image = PixelFile.Read(find == null ? Path : await find(Path), halvings);
        Tiles = PageTiles.Of(image);
        await FreshPages.HandOver(image);
        return image;
    }
}
