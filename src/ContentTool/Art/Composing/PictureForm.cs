namespace Orvel.ContentTool;

/// <summary>A smaller picture that is cut out of a large one.</summary>
public sealed record PictureForm(float[] Box, string? Without = null);
