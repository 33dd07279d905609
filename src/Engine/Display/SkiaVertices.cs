/*
 * Hands triangles to Skia's native library in three steps: make a native copy of the vertices,
 * draw it, release it. TriangleBatch calls this at each flush that has indices.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Draws triangles through Skia's own entry points: those of SkiaSharp make new arrays and wrappers at every call.</summary>
internal static unsafe partial class SkiaVertices
{
    private const string Library = "libSkiaSharp";

    /// <summary>
    /// Points, texture and colors need the same length, since only the number of points is passed
    /// on.
    /// </summary>
    public static void Draw(SKCanvas canvas, ReadOnlySpan<SKPoint> points, ReadOnlySpan<SKPoint> texture, ReadOnlySpan<uint> colors, ReadOnlySpan<ushort> indices, SKPaint paint)
    {
        fixed (SKPoint* point = points, texturePoint = texture)
        fixed (uint* color = colors)
        fixed (ushort* index = indices)
        {
            // Skia copies the data, so the caller may refill its arrays afterwards.
            var vertices = MakeCopy((int)SKVertexMode.Triangles, points.Length, point, texturePoint, color, indices.Length, index);
            // Modulate multiplies the paint's picture by the corner colours.
            DrawVertices(canvas.Handle, vertices, (int)SKBlendMode.Modulate, paint.Handle);
            Release(vertices);
        }
    }

    [LibraryImport(Library, EntryPoint = "sk_vertices_make_copy")]
    private static partial nint MakeCopy(int mode, int count, SKPoint* points, SKPoint* texture, uint* colors, int indexCount, ushort* indices);

    [LibraryImport(Library, EntryPoint = "sk_canvas_draw_vertices")]
    private static partial void DrawVertices(nint canvas, nint vertices, int blendMode, nint paint);

    [LibraryImport(Library, EntryPoint = "sk_vertices_unref")]
    private static partial void Release(nint vertices);
}
