namespace Orvel.Game;

/// <summary>A list of bundles could not be taken over. The earlier one still counts.</summary>
public sealed class ListDownloadException(ListDownloadError error, string reason, Exception? inner = null) : Exception(reason, inner)
{
    public ListDownloadError Error { get; } = error;
}
