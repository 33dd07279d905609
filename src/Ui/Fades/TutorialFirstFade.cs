/*
 * Start_WhiteFadeOut raises a flag and plays the clip; isFinish stays false until
 * OnAnimationFinish lowers the flag again.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The sunrise that leads into the very first tutorial.</summary>
public sealed class TutorialFirstFade : Component
{
    private const string BASE_ANIMATIONNAME_START = "TutorialFirstFadeAnimation";

    private ClipPlayer baseAnimation = null!;
    private bool isActiveFlag;

    /// <summary>
    /// Also true before the first start, so it only tells something after Start_WhiteFadeOut.
    /// </summary>
    public bool isFinish => !isActiveFlag;

    public void Start_WhiteFadeOut()
    {
        isActiveFlag = true;
        baseAnimation.Play(BASE_ANIMATIONNAME_START);
    }

    private void OnAnimationSunLightSoundPlay() => AudioManager.Instance.Play(DefineAudio.ASSETNAME_SE_TUTORIALFIRSTFADE_SUNLIGHT);

    private void OnAnimationFinish() => isActiveFlag = false;
}
