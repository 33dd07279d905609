namespace Orvel.Server.Storage;

/// <summary>The disk is full: nothing has changed, and the same call succeeds when there is room again.</summary>
sealed class NoRoomException(Exception inner) : IOException("There is no room for the players' data.", inner);
