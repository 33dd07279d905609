namespace Orvel;

/// <summary>Another program keeps a folder, and doesn't say for what.</summary>
internal sealed class FolderInUseException(string folder) : IOException($"another program uses '{folder}'.");
