using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Memory for the pixels of one picture, empty at first. It goes back to the system with the picture, instead of staying in
/// the program for others of its size.
/// </summary>
internal static unsafe partial class PixelMemory
{
    private const int ReadAndWrite = 1 | 2, PrivateAndEmpty = 2 | 32, Failed = -1;

    /// <summary>Makes an empty picture whose pixels are still to be written.</summary>
    public static SKImage MakeImage(SKImageInfo info, out SKPixmap pixels)
    {
        var length = info.BytesSize;
        pixels = new SKPixmap(info, Take(length));
        return SKImage.FromPixels(pixels, (address, _) => GiveBack(address, length));
    }

    private static nint Take(int length)
    {
        if (!OperatingSystem.IsLinux())
            return (nint)NativeMemory.AllocZeroed((nuint)length);
        var address = Map(0, length, ReadAndWrite, PrivateAndEmpty, -1, 0);
        return address != Failed ? address : throw new OutOfMemoryException($"The system has no {length} bytes for a picture.");
    }

    private static void GiveBack(nint address, int length)
    {
        if (OperatingSystem.IsLinux())
            _ = Unmap(address, length);
        else
            NativeMemory.Free((void*)address);
    }

    [LibraryImport("libc", EntryPoint = "mmap")]
    private static partial nint Map(nint address, nint length, int protection, int flags, int file, nint offset);

    [LibraryImport("libc", EntryPoint = "munmap")]
    private static partial int Unmap(nint address, nint length);
}
