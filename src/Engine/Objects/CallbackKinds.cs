namespace Orvel.Engine;

/// <summary>The frame callbacks that a type of component overrides.</summary>
[Flags]
internal enum CallbackKinds
{
    None = 0,
    Fixed = 1,
    Frame = 2,
    Late = 4,
    Paused = 8,
}
