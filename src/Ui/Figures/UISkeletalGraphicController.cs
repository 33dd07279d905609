using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The large figure of a screen.</summary>
public class UISkeletalGraphicController : Component
{
    protected Figure? skeletalGraphic;

    /// <summary>Told each motion that has ended, and each round of one that repeats.</summary>
    public Action<MotionRun>? animationCompleteCallback { get; set; }

    /// <summary>The first figure below, unless the prefab names one.</summary>
    public Figure? GetSkeletalGraphic => skeletalGraphic ??= Object.Below<Figure>(withInactive: true);

    /// <summary>The figure looks to the left.</summary>
    public bool GetFlipState => GetSkeletalGraphic?.IsMirrored == true;

    public void SetModel(Skeleton model) => GetSkeletalGraphic?.SetModel(model);

    public void SetInitAnime(string initSkinName = Skeleton.DefaultSkin)
    {
        GetSkeletalGraphic?.Skin = initSkinName;
        GetSkeletalGraphic?.Restart();
    }

    public void SetInitAnime(bool isEffectOn) => GetSkeletalGraphic?.SetInitSkin(isEffectOn);

    public void SetModelAndInitAnime(Skeleton model, string initSkinName = Skeleton.DefaultSkin)
    {
        SetModel(model);
        SetInitAnime(initSkinName);
    }

    public void SetModelAndInitAnime(Skeleton model, bool isSkinEffectOn)
    {
        SetModel(model);
        SetInitAnime(isSkinEffectOn);
    }

    /// <summary>None when the figure cannot play this.</summary>
    public MotionRun? PlayAnimation(string animationName, bool isLoop = false, int track = 0) =>
        GetSkeletalGraphic?.SetPlayAnimation(animationName, isLoop, track);

    /// <summary>Turns the figure round; once more, and it looks as before.</summary>
    public void SetFlip(bool flipX, bool flipY = false)
    {
        if (GetSkeletalGraphic is not { } figure)
            return;
        figure.IsMirrored ^= flipX;
        figure.IsUpsideDown ^= flipY;
    }

    protected override void OnCreated() => GetSkeletalGraphic?.Ended.Add(run => animationCompleteCallback?.Invoke(run));
}
