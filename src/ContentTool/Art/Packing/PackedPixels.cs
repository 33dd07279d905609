using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Where pixels lie on a page, and where their upper left corner stands in the coordinates of the work, in pixels.</summary>
public sealed record PackedPixels(string Page, SKRectI Source, SKPointI Offset);
