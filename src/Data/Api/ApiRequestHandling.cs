namespace Orvel.Game;

/// <summary>What a request shows the player while it runs and when it fails.</summary>
[Flags]
public enum ApiRequestHandling
{
    /// <summary>Nothing: the caller reads the answer's error.</summary>
    NONE = 0,

    /// <summary>The connecting overlay.</summary>
    CONNECTING = 1,

    /// <summary>The error dialogs; most errors then lead to the title, and the request never returns.</summary>
    ERROR = 2,

    ALL = CONNECTING | ERROR,

    /// <summary>
    /// With <see cref="ERROR"/>: when the server refuses only what was asked, since something has run out or is over, the answer
    /// comes back with this error, and the player stays where he is.
    /// </summary>
    REFUSALS = 4,

    /// <summary>
    /// For what a player asks for: after a refusal he also reads why, and the game has learnt what he really has. The caller only
    /// shows it anew.
    /// </summary>
    ASKED = ALL | REFUSALS | 8,

    /// <summary>
    /// With <see cref="ERROR"/>: for what leads on from a room with others, which the error dialogs would end. When a call is lost, or finds no
    /// room on the disk, the player reads so in passing, and the answer comes back with this error.
    /// </summary>
    TOGETHER = 16,
}
