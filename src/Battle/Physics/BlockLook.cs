namespace Orvel.InGame;

/// <summary>What can lie over the cells of a block.</summary>
public enum BlockLook
{
    Locked,
    Frozen,
    Burning,
    Sticky,

    /// <summary>Something is glued to it.</summary>
    Glued,
    Support,
    Flash,
}
