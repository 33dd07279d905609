namespace Orvel.Game;

/// <summary>A failure around the master tables; its <see cref="Exception.Data"/> may tell more.</summary>
public sealed class MasterDataException(string message, Exception? inner = null) : NoticeException(message, inner);
