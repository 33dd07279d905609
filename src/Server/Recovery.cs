namespace Orvel.Server;

/// <summary>The players' data could not be read, and its copy has taken its place.</summary>
/// <param name="CopiedAt">What happened later is lost.</param>
/// <param name="DamagedFile">Where the file lies now that could not be read; empty when it was gone.</param>
public sealed record Recovery(DateTime CopiedAt, string DamagedFile);
