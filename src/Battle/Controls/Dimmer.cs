using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Darkens what would not hear a tap now.</summary>
public sealed class Dimmer : Component
{
    internal static readonly Color Dark = new(0.5f, 0.5f, 0.6f);

    private const float Time = 0.2f;

    /// <summary>Each with all that belongs to it.</summary>
    private readonly List<SceneObject> _parts = [];
    private float _light = 1;

    public bool IsLit { get; set; } = true;

    private List<Drawable> Faces => field ??= [.. _parts.SelectMany(static x => x.AllBelow<Drawable>(withInactive: true))];

    /// <summary>Again in every frame: buttons show with the same tint that they are pressed.</summary>
    protected override void OnLateFrame()
    {
        if (IsLit && _light == 1)
            return;
        _light = Math.Clamp(_light + (IsLit ? 1 : -1) * Clock.RealFrameTime / Time, 0, 1);
        foreach (var face in Faces)
            face.Tint = Color.Blend(Dark, Color.White, _light);
    }
}
