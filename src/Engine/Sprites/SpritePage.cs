using System.IO.MemoryMappedFiles;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// A file of raw premultiplied pixels. It is mapped into memory and drawn as it stands,
/// so a page costs no decoding and its memory can be taken back by the system at any time.
/// </summary>
public sealed class SpritePage(string path, int width, int height)
{
    private const int MemoryPage = 4096;

    private readonly Lock _lock = new();
    private Task<SKImage>? _loading;

    public string Path { get; } = path;

    public int Width { get; } = width;

    public int Height { get; } = height;

    public SKImageInfo Info => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>The pixels, or none while they are being loaded; asking starts that.</summary>
    public SKImage? Image => Load() is { IsCompletedSuccessfully: true } loaded ? loaded.Result : null;

    /// <summary>Loads the page off the calling thread, once.</summary>
    public Task<SKImage> Load()
    {
        lock (_lock)
        {
            return _loading ??= Task.Run(Map);
        }
    }

    /// <summary>Gives the memory back. The page is loaded anew when something asks for it.</summary>
    public void Release()
    {
        lock (_lock)
        {
            _loading?.ContinueWith(loaded => loaded.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
            _loading = null;
        }
    }

    private unsafe SKImage Map()
    {
        MemoryMappedFile file = MemoryMappedFile.CreateFromFile(Path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        MemoryMappedViewAccessor view = file.CreateViewAccessor(0, Info.BytesSize64, MemoryMappedFileAccess.Read);
        byte* pixels = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref pixels);
        ReadAhead(new ReadOnlySpan<byte>(pixels, Info.BytesSize));

        using var pixmap = new SKPixmap(Info, (nint)pixels);
        return SKImage.FromPixels(pixmap, (_, _) =>
        {
            view.SafeMemoryMappedViewHandle.ReleasePointer();
            view.Dispose();
            file.Dispose();
        });
    }

    /// <summary>Touches every page of memory, so that the disk is read here and not in the middle of a frame.</summary>
    private static void ReadAhead(ReadOnlySpan<byte> pixels)
    {
        int sum = 0;
        for (int i = 0; i < pixels.Length; i += MemoryPage)
        {
            sum += pixels[i];
        }
        GC.KeepAlive(sum);
    }
}
