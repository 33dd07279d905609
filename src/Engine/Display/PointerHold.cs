using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// An object that the player moves sideways with a finger: pictures between two logic frames show it where the finger is by
/// then, instead of on its way from the frame before.
/// </summary>
public static class PointerHold
{
    private static readonly List<SceneObject?> Companions = [];

    private static SceneObject? _held;
    private static Camera _camera = null!;
    private static float _from, _to;
    private static long _frame;

    /// <summary>Holds until the next logic frame. The object never leaves the places between two x of the world.</summary>
    /// <param name="companions">What is shown round the object goes along.</param>
    public static void Keep(SceneObject held, Camera camera, float from, float to, params ReadOnlySpan<SceneObject?> companions)
    {
        (_held, _camera, _from, _to, _frame) = (held, camera, from, to, Clock.Frame);
        Companions.Clear();
        Companions.AddRange(companions);
    }

    /// <summary>How far the finger has carried an object on since the last logic frame; none where it holds another or none.</summary>
    internal static float? CarriedOn(SceneObject x)
    {
        if (_held == null || _frame != Clock.Frame || (x != _held && !Companions.Contains(x)))
            return null;
        var step = _camera.FromScreen(TouchSource.AheadOfFrame) - _camera.FromScreen(Vector2.Zero);
        var place = _held.WorldPosition.X;
        return Math.Clamp(place + step.X, MathF.Min(_from, place), MathF.Max(_to, place)) - place;
    }

    internal static void Reset() => _held = null;
}
