using SkiaSharp;

namespace Orvel.Engine;

/// <summary>A file with the pixels of sprites that are used together.</summary>
/// <param name="find">Tells where the file is read; else it lies at its path.</param>
/// <param name="halvings">How often the pixels are halved when they are read.</param>
public sealed class SpritePage(string path, Func<string, Task<string>>? find = null, int halvings = 0)
{
    /// <summary>Pages of fewer pixels are not worth a thought.</summary>
    private const int SmallestReduced = 256 * 256;

    /// <summary>Between two tries to read what could not be had, as long as nobody asks for more than to draw it.</summary>
    private const int FramesOfPatience = 5 * Clock.FramesPerSecond;

    private readonly Lock _lock = new();
    private Task<SKImage>? _loading;

    public string Path { get; } = path;

    /// <summary>The pixels, or none while they are being loaded; asking starts that.</summary>
    public SKImage? Image => !HasJustFailed && Load() is { IsCompletedSuccessfully: true } loaded ? loaded.Result : null;

    /// <summary>What a large picture holds; none for other pages and before the page is loaded.</summary>
    internal PageTiles? Tiles { get; private set; }

    /// <summary>
    /// The share of their pixels that pages keep, each way. A small window shows no more of them, and on a software driver they
    /// are most of the game's memory.
    /// </summary>
    internal static float WantedDetail { get; set; } = 1;

    /// <summary>The same page at half its size.</summary>
    internal SpritePage Half => KnownHalf ??= new SpritePage(Path, find, halvings + 1);

    /// <summary>None as long as nobody has wanted it.</summary>
    internal SpritePage? KnownHalf { get; private set; }

    /// <summary>The logic frame in which something has wanted the page.</summary>
    internal long LastAsked { get; private set; }

    /// <summary>What a loaded page takes of the memory.</summary>
    internal long Bytes { get; private set; }

    /// <summary>
    /// Loads the page off the calling thread, once; then it can be drawn without delay. What could not be had is asked for anew:
    /// a server that was out of reach may be there again.
    /// </summary>
    public Task<SKImage> Load()
    {
        LastAsked = Clock.Frame;
        lock (_lock)
        {
            if (_loading is { Exception: { } failure })
            {
                Log.Info($"'{Path}' is tried again: {failure.GetBaseException().Message}");
                _loading = null;
            }
            return _loading ??= Task.Run(Read);
        }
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

    /// <summary>Counts as asked for, also at the smaller sizes that are drawn.</summary>
    internal void Keep()
    {
        LastAsked = Clock.Frame;
        KnownHalf?.Keep();
    }

    /// <summary>Gives the memory back, on the thread that draws. The page is loaded anew when something asks for it.</summary>
    internal void Release()
    {
        lock (_lock)
        {
            _loading?.Result.Dispose();
            _loading = null;
        }
    }

    /// <summary>Reads it again in the detail that is wanted now; until then it is shown as it is.</summary>
    internal async Task Renew()
    {
        var renewed = await Task.Run(Read);
        lock (_lock)
        {
            if (_loading != null)
                FreshPages.LetGo(_loading.Result);
            _loading = Task.FromResult(renewed);
        }
    }

    private bool HasJustFailed => _loading is { IsFaulted: true } && Clock.Frame < LastAsked + FramesOfPatience;

    /// <summary>Begins anew when the window has come to show more or less of the pixels meanwhile.</summary>
    private async Task<SKImage> Read()
    {
        while (true)
        {
            var round = LoadedPages.Round;
            var image = await ReadOnce();
            if (LoadedPages.TryAdd(this, round))
                return image;
            FreshPages.LetGo(image);
        }
    }

    private async Task<SKImage> ReadOnce()
    {
        var pixels = PixelFile.Read(find == null ? Path : await find(Path), halvings);
        Tiles = PageTiles.Of(pixels);
        var detail = halvings > 0 || pixels.Width * pixels.Height < SmallestReduced ? 1 : WantedDetail;
        if (detail < 1)
            pixels = PixelFile.Reduce(pixels, detail);
        Bytes = pixels.Info.BytesSize64;
        var image = await FreshPages.HandOver(pixels);
        if (detail < 1)
            TextureShaders.Reduce(image, detail);
        return image;
    }
}
