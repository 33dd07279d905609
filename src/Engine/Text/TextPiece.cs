using SkiaSharp;

namespace Orvel.Engine;

/// <summary>All letters of a text that share a colour; none means the colour of the style.</summary>
internal readonly record struct TextPiece(SKTextBlob Letters, Color? Color);
