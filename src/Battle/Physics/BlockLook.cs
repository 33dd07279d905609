namespace Orvel.InGame;

/// <summary>What can lie over the cells of a block.</summary>
[Flags]
public enum BlockLook
{
    Plain = 0,
    Locked = 1,
    Frozen = 2,
    Burning = 4,
    Sticky = 8,

    /// <summary>Something is glued to it.</summary>
    Glued = 16,
    Support = 32,
    Flash = 64,

    /// <summary>It has come to rest.</summary>
    Gleam = 128,
}
