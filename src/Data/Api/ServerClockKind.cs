namespace Orvel.Game;

/// <summary>Whose time the server has told.</summary>
public enum ServerClockKind
{
    NORMAL = 0,
    PERSONAL = 1,
    GLOBAL = 2,
}
