namespace Orvel.Engine;

/// <summary>What motions change of a bone.</summary>
internal enum BoneProperty
{
    Move,
    Turn,
    Scale,
    Alpha,

    /// <summary>Whether all that hangs on the bone lies over the whole figure.</summary>
    Front,
}
