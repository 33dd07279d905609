/*
 * Runs an endless loop in real time: OnFrame counts down to the next stone, shows it and schedules
 * Jump, which queues the walk behind itself. Enabling hides the stones and sets the countdown to
 * zero, so one comes on the next frame.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Somebody walks on and on, and jumps over the stones that come falling.</summary>
public sealed class LoadingWalk : Component
{
    private Figure charaGraphic = null!;
    private Image[] blockGraphics = [];
    private Sprite[] blockSkins = [];

    private float interval_Start;
    private float interval_End = 2;

    /// <summary>A jump takes so long; stones keep this distance at least.</summary>
    private float jumpMotionTime = 0.867f;

    /// <summary>From a stone's appearance to the jump.</summary>
    private float afterjumpMotionTime = 1.5f;

    private float _untilNextBlock;
    private int _blocks;

    protected override void OnEnabled()
    {
        foreach (var block in blockGraphics)
            block.Object.IsOn = false;
        charaGraphic.Skeleton = Skeleton.Load("hero");
        charaGraphic.Show("weapon", null);
        charaGraphic.Show("face", "face_joy");
        charaGraphic.Play("walk", loops: true);
        _untilNextBlock = 0;
    }

    protected override void OnFrame()
    {
        _untilNextBlock -= Clock.RealFrameTime;
        if (_untilNextBlock > 0 || blockGraphics.Length == 0)
            return;
        // With the defaults the gap is 0.867 to 2.867 seconds. Each jump trails its stone by the
        // same delay, so jumps keep this gap too.
        _untilNextBlock = jumpMotionTime + RandomSource.Shared.Next(interval_Start, interval_End);
        var block = blockGraphics[_blocks++ % blockGraphics.Length];
        block.Sprite = blockSkins[RandomSource.Shared.Next(0, blockSkins.Length)];
        // Off first: an image still on from its last turn would otherwise not be enabled anew.
        block.Object.IsOn = false;
        block.Object.IsOn = true;
        Delay.Call(Jump, afterjumpMotionTime, owner: Object);
    }

    private void Jump()
    {
        charaGraphic.Play("jump", loops: false);
        charaGraphic.Queue("walk", loops: true);
    }
}
