namespace Orvel.Engine;

/// <summary>
/// Tells moves that are always drawn as a glide (clips, tweens, skeletons, physics) from places that code sets,
/// which jump when they are far away.
/// </summary>
internal static class Motion
{
    public static bool IsSmooth { get; set; }
}
