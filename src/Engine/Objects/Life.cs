using System.Diagnostics.CodeAnalysis;

namespace Orvel.Engine;

/// <summary>A reference outlives its object: ask before using one that was kept.</summary>
public static class Life
{
    /// <summary>False for none, and from the end of the frame in which the object was destroyed.</summary>
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? x) => x is { IsGone: false };

    /// <inheritdoc cref="IsAlive(SceneObject)"/>
    public static bool IsAlive([NotNullWhen(true)] this Component? x) => x is { IsGone: false, Object.IsGone: false };
}
