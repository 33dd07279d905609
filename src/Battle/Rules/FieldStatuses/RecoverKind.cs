namespace Orvel.InGame;

/// <summary>What a field status gives back.</summary>
public enum RecoverKind
{
    None,
    Hp,
    Status,

    /// <summary>Hit points, before the enemies act.</summary>
    Regenerate,
}
