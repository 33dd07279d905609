namespace Orvel.Server;

/// <summary>Players' data could not be read, and what the copy knows has taken its place: all of them, or the documents of single players.</summary>
/// <param name="CopiedAt">What happened later is lost.</param>
/// <param name="DamagedFile">Where the file lies now that could not be read; empty when it was gone.</param>
public sealed record Recovery(DateTime CopiedAt, string DamagedFile);
