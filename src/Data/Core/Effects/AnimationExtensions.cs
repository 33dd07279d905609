using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

public static class AnimationExtensions
{
    /// <summary>
    /// Starts a clip. One that doesn't follow the game's time scale runs on in a pause, and the routine ends with it; else it
    /// ends at once and calls nothing.
    /// </summary>
    public static IEnumerator Play(this ClipPlayer player, string clipName, bool useTimeScale, Action? onComplete = null)
    {
        player.InRealTime = !useTimeScale;
        player.Play(clipName);
        if (useTimeScale)
            yield break;
        while (player.IsPlayingClip(clipName))
            yield return null;
        onComplete?.Invoke();
    }

    /// <summary>Plays a clip to its end, or until something else takes its place.</summary>
    public static async Task PlayAsync(this ClipPlayer player, string animation, CancellationToken token = default)
    {
        token.ThrowIfCancellationRequested();
        using var ending = CancellationTokenSource.CreateLinkedTokenSource(token, player.EndToken);
        if (player.Play(animation))
            await Delay.Until(() => !player.IsPlayingClip(animation), ending.Token);
    }

    /// <summary>Shows the last moment of what is playing.</summary>
    public static void Skip(this ClipPlayer player) => player.Finish();
}
