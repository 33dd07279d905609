namespace Orvel.Engine;

/// <summary>Which part of a sound is let through.</summary>
internal enum ToneFilter
{
    None,
    Low,
    Band,
    High,
}
