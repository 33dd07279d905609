namespace Orvel.Game;

/// <summary>A failure around the master tables; its <see cref="Exception.Data"/> may tell more.</summary>
public sealed class MasterDataException(string message, Exception? inner = null) : NoticeException(message, inner)
{
    /// <summary>A table did not arrive as it was promised: another attempt may help.</summary>
    public bool IsOfNetwork { get; init; }
}
