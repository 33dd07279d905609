using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Dresses and moves the figures of the screens outside the battle.</summary>
public static partial class SkeletalGraphicUtility
{
    /// <summary>The motion that every figure has.</summary>
    public const string Idle = "idle";

    private const float RoomAside = 524;

    public static string GetSkinName(SkinType type) => type switch
    {
        SkinType.EffectOff or SkinType.EffectOn => type.ToString(),
        _ => Skeleton.DefaultSkin,
    };

    public static MotionRun? SetPlayAnimation(this Figure graphic, string animationName, bool isLoop, int track = 0) =>
        graphic.Track(track).Play(animationName, isLoop);

    /// <summary>Who stands in the middle of the screen and carries something large steps back until all of it is seen, but for his glow.</summary>
    /// <param name="scale">As large as the figure is otherwise.</param>
    public static void StepBack(this Figure graphic, Vector2 scale)
    {
        var skin = graphic.Skin;
        graphic.Skin = GetSkinName(SkinType.EffectOff);
        var bounds = graphic.Bounds;
        graphic.Skin = skin;
        var widest = MathF.Max(-bounds.Min.X, bounds.Max.X) * MathF.Abs(scale.X);
        graphic.Object.Scale = scale * MathF.Min(1, RoomAside / MathF.Max(widest, 1));
    }

    /// <summary>Loads somebody's small figure; the one that is shown stays until it has come.</summary>
    public static void ShowMiniature(this Figure graphic, int id, Action? shown = null) => Resources.Load<Skeleton>(
        DefinePaths.INGAME_MINICHARA_SKELETONPATH(id),
        x =>
        {
            graphic.Skeleton = x;
            shown?.Invoke();
        },
        static error => Log.Warning(error.Message));

    public static void SetModel(this Figure graphic, Skeleton model) => graphic.Skeleton = model;

    /// <summary>Shows the figure with its skin as if for the first time.</summary>
    public static void SetInitSkin(this Figure graphic, SkinType type = SkinType.Default)
    {
        graphic.Skin = GetSkinName(type);
        graphic.Restart();
    }

    /// <param name="isSkinEffectOn">With the glow of the evolved.</param>
    public static void SetInitSkin(this Figure graphic, bool isSkinEffectOn) =>
        graphic.SetInitSkin(isSkinEffectOn ? SkinType.EffectOn : SkinType.EffectOff);

    public static void SetModelAndInitSkin(this Figure graphic, Skeleton model, SkinType type = SkinType.Default)
    {
        graphic.SetModel(model);
        graphic.SetInitSkin(type);
    }

    public static void SetModelAndInitSkin(this Figure graphic, Skeleton model, bool isSkinEffectOn)
    {
        graphic.SetModel(model);
        graphic.SetInitSkin(isSkinEffectOn);
    }
}
