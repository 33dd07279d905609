using Orvel.Engine;

namespace Orvel.Game;

public static class AnimationUtil
{
    /// <summary>Shows the object and starts one of its clips.</summary>
    public static void PlayAnime(ClipPlayer anime, string animeName)
    {
        anime.Object.IsOn = true;
        anime.Play(animeName);
    }

    /// <summary>Shows the end of a clip at once, if it is the one that plays.</summary>
    public static void SkipCurrentAnimation(ClipPlayer animation, string name)
    {
        if (animation.IsPlayingClip(name))
            animation.Finish();
    }

    public static float GetCurrentAnimationTime(ClipPlayer animation, string name) => animation.IsPlayingClip(name) ? animation.Time : 0;

    public static float GetCurrentAnimationLength(ClipPlayer animation) => animation.Current?.Length ?? 0;

    /// <summary>Waits as long as the clip takes that was started last.</summary>
    public static Task WaitAnimationAsync(ClipPlayer animation, CancellationToken token = default) =>
        Delay.Seconds(GetCurrentAnimationLength(animation), token);
}
