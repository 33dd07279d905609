namespace Orvel.OutGame;

/// <summary>Why a quest cannot be begun.</summary>
public enum QuestRefusal
{
    None = 0,
    Closed = 1,
    NoPlaysLeft = 2,
    ItemShort = 3,
    StaminaShort = 4,

    /// <summary>It could be played only so often, and no day brings it back.</summary>
    PlayedOut = 5,

    /// <summary>Somebody has left the others, who wanted to set off together.</summary>
    FriendGone = 6,
}
