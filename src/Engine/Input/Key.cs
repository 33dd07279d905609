namespace Orvel.Engine;

/// <summary>The keys that the engine listens to.</summary>
public enum Key
{
    None,

    /// <summary>Escape, or the back key of a device.</summary>
    Back,
    Enter,
    Tab,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    SelectAll,
    Copy,
    Cut,
    Paste,
}
