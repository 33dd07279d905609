/*
 * Shows the support's cut-in from StartCutin until its clip ends. StartCutin keeps the battle,
 * switches the objects on and starts the clip and the dark background; the public methods for
 * motion, block and sound are the clip's moments. OnFrame notices the end of the clip and hides
 * everything again.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>ロッカ flies by and holds the block.</summary>
public sealed class BeginnerSupportCutin : Component
{
    private const string BASE_ANIMATIONNAME_START = "BeginnerSupportCutin", SKELETONCHARA_MOTIONNAME = "joy";

    private OrvelBattleMain _battle = null!;
    /// <summary>
    /// Changes only in Show, together with the visibility, so isPlaying() is true as long as the
    /// cut-in is shown.
    /// </summary>
    private bool _isPlaying;

    public SceneObject Base { get; set; } = null!;
    public SceneObject? BackBase { get; set; }
    public ClipPlayer BaseAnimation { get; set; } = null!;
    public Component? SkeletonChara { get; set; }

    public bool isPlaying() => _isPlaying;

    public void StartCutin(OrvelBattleMain driver)
    {
        // Must be set before the clip plays, since the block and sound moments use it without a
        // check.
        _battle = driver;
        Show(true);
        BaseAnimation.Play(BASE_ANIMATIONNAME_START);
        driver.CameraMoveObj.m_EffectCameraMng.BlackBG_SupportEffectStart();
    }

    /// <summary>The clip's moments: the figure moves, the block changes, the sound comes.</summary>
    public void SkeletonMotionStart(int startFrame) => (SkeletonChara as IMotionPlayer)?.PlayMotion(SKELETONCHARA_MOTIONNAME, startFrame / (float)Clock.FramesPerSecond);

    public void BlockChangeStart() => _battle.SetOperateBlockSupportBlock(true);

    public void SePlayStart() => _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_SUPPOTSTART);

    protected override void OnFrame()
    {
        if (_isPlaying && !BaseAnimation.IsPlaying)
            Show(false);
    }

    private void Show(bool on)
    {
        _isPlaying = on;
        Base.IsOn = on;
        BackBase?.IsOn = on;
    }
}
