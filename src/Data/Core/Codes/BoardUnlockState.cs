namespace Orvel.Game;

/// <summary>How far a piece of a skill board is open.</summary>
public enum BoardUnlockState
{
    None = 0,
    Lock = 1,
    Releasable = 2,
    Unlocked = 3,
}
