using System.IO.Compression;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Premultiplied pixels in a file, packed lightly: flat drawings shrink to a fortieth,
/// so unpacking them takes less time than reading them from a disk as they are.
/// </summary>
public static class PixelFile
{
    public static void Write(string path, SKPixmap pixels)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write(pixels.Width);
        file.Write(pixels.Height);
        file.Write(IsOpaque(pixels));
        using var packer = new ZLibStream(file.BaseStream, CompressionLevel.Optimal);
        packer.Write(pixels.GetPixelSpan());
    }

    public static SKImage Read(string path, int halvings = 0)
    {
        var image = Read(path);
        for (; halvings > 0; halvings--)
            image = Halve(image);
        return image;
    }

    private static SKImage Read(string path)
    {
        using var file = new BinaryReader(File.OpenRead(path));
        var info = new SKImageInfo(file.ReadInt32(), file.ReadInt32(), SKColorType.Rgba8888)
        {
            AlphaType = file.ReadBoolean() ? SKAlphaType.Opaque : SKAlphaType.Premul,
        };
        var image = PixelMemory.MakeImage(info, out var pixels);
        using (pixels)
        using (var unpacker = new ZLibStream(file.BaseStream, CompressionMode.Decompress))
            unpacker.ReadExactly(pixels.GetPixelSpan());
        return image;
    }

    private static SKImage Halve(SKImage image) => Reduce(image, 0.5f);

    /// <summary>Leaves such a share of the pixels each way; the given picture is used up.</summary>
    internal static SKImage Reduce(SKImage image, float share)
    {
        using (image)
        {
            var size = new SKSizeI((int)MathF.Ceiling(image.Width * share), (int)MathF.Ceiling(image.Height * share));
            var reduced = PixelMemory.MakeImage(image.Info.WithSize(size), out var pixels);
            using (pixels)
            using (var surface = SKSurface.Create(pixels))
            {
                surface.Canvas.Scale(share);
                surface.Canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
            }
            return reduced;
        }
    }

    /// <summary>What has no holes is drawn without mixing it with what lies below.</summary>
    private static bool IsOpaque(SKPixmap pixels) =>
        !MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan()).ContainsAnyInRange(0u, 0xFEFFFFFFu);
}
