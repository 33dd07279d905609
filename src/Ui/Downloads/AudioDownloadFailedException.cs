namespace Orvel.Game;

/// <summary>The sounds of a batch download could not be listed.</summary>
public sealed class AudioDownloadFailedException(string message) : Exception(message);
