namespace Orvel.Game;

/// <summary>Why a connection to the rooms has ended, or did not come about.</summary>
public enum DisconnectCause
{
    None,

    /// <summary>The game itself has ended it.</summary>
    Asked,

    NotReached,
    NoAnswer,
    LineLost,
}
