namespace Orvel.Engine;

/// <summary>How a story waits for a command.</summary>
public enum StoryWait
{
    /// <summary>The next command begins when this one has ended.</summary>
    Default = 0,

    /// <summary>The player turns the page only when this one has ended.</summary>
    PageWait = 1,

    /// <summary>The next one begins when this one has ended and the player has tapped.</summary>
    InputWait = 2,

    /// <summary>The next one begins at once; the next that waits also waits for this one.</summary>
    Add = 3,

    /// <summary>Nobody waits.</summary>
    NoWait = 4,
}
